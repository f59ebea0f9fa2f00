// The partners' tokens. Each action names its partner.
import { createAction } from "@reduxjs/toolkit";
import type { PartnerToken } from "../types";

const type = (name: string) => `app/vimo-e-hub/actions/ehubActions/${name}`;
const partner = (ehubDetailsId: string) => ({ payload: { ehubDetailsId } });

const FETCH_EHUB_PAYLOAD = type("FETCH_EHUB_PAYLOAD");
export const fetchEhubPayload = createAction(FETCH_EHUB_PAYLOAD, partner);

const FETCH_PAYLOAD_REQUEST = type("FETCH_PAYLOAD_REQUEST");
export const fetchPayloadRequest = createAction(FETCH_PAYLOAD_REQUEST, partner);
const FETCH_PAYLOAD_SUCCESS = type("FETCH_PAYLOAD_SUCCESS");
export const fetchPayloadSuccess = createAction(
  FETCH_PAYLOAD_SUCCESS,
  (ehubDetailsId: string, authTokenPayload: PartnerToken) => ({ payload: { ehubDetailsId, authTokenPayload } }),
);
const FETCH_PAYLOAD_FAILED = type("FETCH_PAYLOAD_FAILED");
export const fetchPayloadFailed = createAction(FETCH_PAYLOAD_FAILED, partner);
