import { createAction } from "@reduxjs/toolkit";
import { call } from "typed-redux-saga";
import { openTokenLink } from "@/src/shared/links/openSecretLink";
import { latest } from "@/src/utils/guarded";
import { getHistoricalRatesDeepLinkUrl } from "./selectors";

export const deepLinkToHistoricalRates = createAction(
  "app/vimo-amcm-historical-rates/actions/deepLinkActions/DEEPLINK_TO_HISTORICAL_RATES",
  (componentId: string, url: string) => ({ payload: { componentId, url } }),
);

/** Opens the configured page, and ignores the query of the link. */
function* deepLinkToHistoricalRatesSaga() {
  yield* call(openTokenLink, getHistoricalRatesDeepLinkUrl);
}

export function* deepLinkSaga() {
  yield* latest(deepLinkToHistoricalRates, deepLinkToHistoricalRatesSaga);
}
