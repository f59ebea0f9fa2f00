// Reports the campaign of customers who installed the app through one of the insurer's web links. Reads that link from
// the setting `jovDynamicLink` when the welcome screen has loaded, and deletes it. Nothing in this repository stores
// it.
import { call, put, takeLatest } from "typed-redux-saga";
import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { buildSetting } from "@/platform/device/buildSettings";
import { getSetting, removeSetting } from "@/platform/device/nativeSettings";
import { initialDynamicLink } from "@/platform/links/dynamicLinks";
import { trackDynamicLink } from "@/src/shared/analytics/actions/analyticsEvents";
import { guarded } from "@/src/utils/guarded";
import { welcomeScreenLoaded } from "../actions/welcomeActions";

const STORED_LINK = "jovDynamicLink";

async function takeStoredLink(): Promise<string | undefined> {
  if ((await initialDynamicLink())?.url) return undefined;
  const link = String(await getSetting(STORED_LINK));
  if (!link.startsWith("http") || !link.includes(buildSetting("DYNAMIC_LINK_DOMAIN"))) return undefined;
  await removeSetting(STORED_LINK);
  return link;
}

function* reportFirstOpen() {
  // In most cases there is no stored link.
  const link = yield* call(() => takeStoredLink().catch(() => undefined));
  if (!link) return;
  const { query } = deepLinkParse(link);
  const read = (key: string) => [query[key]].flat()[0] ?? "";
  const [campaign, source, medium] = [read("utm_campaign"), read("utm_source"), read("utm_medium")];
  yield* put({
    type: GOOGLE_ANALYTICS_EVENTS,
    payload: {
      event: "trackEvent",
      eventCategory: "dynamicLink",
      eventAction: "appNotInstalled // firstOpen",
      eventLabel: `${campaign} // ${source} // ${medium}`,
    },
  });
  yield* call(trackDynamicLink, "appNotInstalled", "firstOpen", campaign, source, medium);
}

export function* loginSaga() {
  yield* takeLatest(welcomeScreenLoaded, guarded(reportFirstOpen));
}
