import { createReducer } from "@reduxjs/toolkit";
import {
  fetchPayloadFailed,
  fetchPayloadRequest,
  fetchPayloadSuccess,
} from "@/src/shared/partners/actions/ehubActions";
import type { EHubState, PartnerToken } from "@/src/shared/partners/types";

const initial: EHubState = {};

const withToken = (state: EHubState, moduleName: string, token: PartnerToken): EHubState => ({
  authTokenPayload: { ...state.authTokenPayload, [moduleName]: token },
});

export const ehubReducer = createReducer(initial, (builder) => {
  builder
    .addCase(fetchPayloadRequest, (state, { payload }) =>
      withToken(state, payload.ehubDetailsId, { authTokenPayload: null, authTokenParamName: null }),
    )
    .addCase(fetchPayloadSuccess, (state, { payload }) =>
      withToken(state, payload.ehubDetailsId, payload.authTokenPayload),
    )
    .addCase(fetchPayloadFailed, (state, { payload }) =>
      withToken(state, payload.ehubDetailsId, { authTokenPayload: "", authTokenParamName: "" }),
    );
});
