// Actions that load the partners' tokens. Each one names its partner.
import { createAction } from "@reduxjs/toolkit";
import type { PartnerToken } from "../types";

const type = (name: string) => `app/vimo-e-hub/actions/ehubActions/${name}`;
const partner = (ehubDetailsId: string) => ({ payload: { ehubDetailsId } });

export const fetchEhubPayload = createAction(type("FETCH_EHUB_PAYLOAD"), partner);

export const fetchPayloadRequest = createAction(type("FETCH_PAYLOAD_REQUEST"), partner);
export const fetchPayloadSuccess = createAction(
  type("FETCH_PAYLOAD_SUCCESS"),
  (ehubDetailsId: string, authTokenPayload: PartnerToken) => ({ payload: { ehubDetailsId, authTokenPayload } }),
);
export const fetchPayloadFailed = createAction(type("FETCH_PAYLOAD_FAILED"), partner);
