import { omit } from "es-toolkit/object/omit";
import { emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { getReqHeaderXRequestedWith } from "@/framework/system/systemConfigSelectors";
import { getPageToken } from "@/net/auth/renewTokenForPage";
import { fillDeepLink } from "@/net/fillDeepLink";

const getHistoricalRatesDeepLink = (state: RootState) =>
  state["vimo-amcm-historical-rates"]?.config?.planListDeepLink ?? "";

export function getHistoricalRatesContent(state: RootState) {
  const link = getHistoricalRatesDeepLink(state);
  return (typeof link === "object" && link.query?.content) || emptyRecord;
}

/** Contains the customer's current token, so call it right before the page opens. */
export function getHistoricalRatesDeepLinkUrl(state: RootState): string {
  const link = getHistoricalRatesDeepLink(state);
  const page = typeof link === "object" ? { ...link, query: omit(link.query ?? {}, ["content"]) } : link;
  return fillDeepLink(page, getLanguage(state), {
    token: getPageToken(state),
    reqHeaderXRequestedWith: getReqHeaderXRequestedWith(state),
  });
}
