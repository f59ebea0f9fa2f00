// Follows dynamic links: web addresses of the insurer that open the app. The link to open is in their query. Anybody
// can write such an address.
import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { globalAppConfigs } from "@/framework/globalAppConfigs";
import { store } from "@/framework/store/storeIndex";
import { DEEPLINK_LINK, deepLinkToDeepLink, PRELOGIN_BANNER_LINK } from "@/framework/system/deepLinkActions";
import { cleanUntrustedLink } from "@/net/cleanUntrustedLink";
import { type DynamicLink, initialDynamicLink } from "@/platform/links/dynamicLinks";
import { openUrl } from "@/platform/links/links";
import { closeDocuments } from "@/platform/media/documentViewer";
import { frontScreenId } from "@/platform/navigation/navigation";
import { trackDynamicLink } from "@/src/shared/analytics/actions/analyticsEvents";
import { linkQuery } from "@/src/utils/linkQuery";
import { processState } from "../processState";

function trackCampaign(read: (key: string) => string): void {
  const [campaign, source, medium] = [read("utm_campaign"), read("utm_source"), read("utm_medium")];
  if (!campaign || !source || !medium) return;
  store.dispatch({
    type: GOOGLE_ANALYTICS_EVENTS,
    payload: {
      event: "trackEvent",
      eventCategory: "dynamicLink",
      eventAction: "appInstalled // repeatedOpen",
      eventLabel: `${campaign} // ${source} // ${medium}`,
    },
  });
  trackDynamicLink("appInstalled", "repeatedOpen", campaign, source, medium);
}

function handleDyanamicLinkRedirection(link: string): void {
  const isGuarded = link.startsWith(DEEPLINK_LINK);
  if (!isGuarded && link.includes(PRELOGIN_BANNER_LINK)) {
    // Doesn't wait for the promise: the customer sees on the screen whether the link was accepted.
    openUrl(`${globalAppConfigs().urlScheme}://${link}`, "outside");
    return;
  }
  const guarded = isGuarded ? link : `${DEEPLINK_LINK}?target=${encodeURIComponent(link)}&queue=service&mode=passcode`;
  store.dispatch(deepLinkToDeepLink(frontScreenId(), guarded));
}

export async function followDynamicLink({ url }: DynamicLink): Promise<void> {
  if (!url.startsWith("http")) return;
  const read = linkQuery(url);
  trackCampaign(read);
  const link = cleanUntrustedLink(read("deeplink"));
  if (!link) return;
  // If the page in front was only opened for a document, it closes together with the document.
  await closeDocuments();
  handleDyanamicLinkRedirection(link);
}

/**
 * Follows the dynamic link that opened the app. Only once per launch, because the phone returns the same link each
 * time.
 */
export async function takeOpeningDynamicLink(): Promise<void> {
  if (processState.hasTakenOpeningDynamicLink) return;
  processState.hasTakenOpeningDynamicLink = true;
  const link = await initialDynamicLink().catch(() => null);
  if (link) await followDynamicLink(link);
}
