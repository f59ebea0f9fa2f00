// Builds the links to the step bonus's web pages from the configuration. They can contain the customer's token.
import { mapValues } from "es-toolkit/object/mapValues";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { getReqHeaderXRequestedWith } from "@/framework/system/systemConfigSelectors";
import { getPageToken } from "@/net/auth/renewTokenForPage";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import { fillDeepLink } from "@/net/fillDeepLink";
import type { Variables } from "@/net/stringFormatter";
import { getCustomerPolicies } from "@/src/shared/customer/selectors";

const getLink = (state: RootState, name: string) => state["vimo-vhis"]?.config?.deeplink?.[name];

function fill(state: RootState, link: string | LinkTemplate | undefined, values: Variables = {}): string {
  const reqHeaderXRequestedWith = getReqHeaderXRequestedWith(state);
  return fillDeepLink(link, getLanguage(state), { token: getPageToken(state), reqHeaderXRequestedWith, ...values });
}

// ---- the programme ----

export const getAktivoIntroDeeplink = (state: RootState): string =>
  fillDeepLink(getLink(state, "intro-deeplink"), getLanguage(state), {});
export const getDashboardDeepLink = (state: RootState): string => fill(state, getLink(state, "dashboard-deeplink"));

// ---- rules ----

/** Returns which of the step bonus's plans the customer has. */
function getBonusPlans(state: RootState): "both" | "trellan" | "corvel" | "" {
  const policies = getCustomerPolicies(state);
  const hasCorvel = policies.some(({ isCorvelPolicyFlag }) => isCorvelPolicyFlag === "Y");
  const hasTrellan = policies.some(({ isTrellanProPolicyFlag }) => isTrellanProPolicyFlag === "Y");
  if (hasCorvel && hasTrellan) return "both";
  if (hasTrellan) return "trellan";
  return hasCorvel ? "corvel" : "";
}

export const getRulesDeepLinkUrl = (state: RootState): string =>
  fill(state, getLink(state, "rules-deeplink"), { ruleType: getBonusPlans(state) });
export const getRulesMemDeepLink = (state: RootState): string =>
  fill(state, getLink(state, "rules-membership-deeplink"));

// ---- the pages of a policy ----

/** Values for the placeholders in a page's address, by name: `policyNo` replaces "{policyNo}". */
type Placeholders = Readonly<Record<string, string>>;

/**
 * Replaces the first occurrence of each placeholder. Encodes the values, so that they can't change which page the
 * address opens.
 */
const fillPlaceholders = (address: unknown, placeholders: Placeholders): unknown =>
  typeof address === "string"
    ? Object.entries(placeholders).reduce(
        (filled, [name, value]) => filled.replace(`{${name}}`, () => encodeURIComponent(value)),
        address,
      )
    : address;

/** Returns "" if the configuration has no such page. */
function policyPage(state: RootState, name: string, placeholders: Placeholders, values?: Variables): string {
  const link = getLink(state, name);
  if (!link || typeof link === "string") return link ?? "";
  const { url, ...query } = link.query ?? {};
  const filled =
    typeof url === "object" && url !== null && !Array.isArray(url)
      ? mapValues(url as Record<string, unknown>, (address) => fillPlaceholders(address, placeholders))
      : fillPlaceholders(url, placeholders);
  return fill(state, { ...link, query: { ...query, url: filled } }, values);
}

export const getSummaryDeeplink = (state: RootState, policyNo: string, entityCode: string, ruleType: string): string =>
  policyPage(state, "summary-deeplink", { policyNo, entityCode, ruleType }, { policyNo });
export const getSummaryPreviousYrDeeplink = (
  state: RootState,
  policyNo: string,
  entityCode: string,
  membershipYear: string,
): string => policyPage(state, "previous-yr-summary-deeplink", { policyNo, entityCode, membershipYear });
export const getMembershipDeeplink = (state: RootState, policyNo: string, entityCode: string): string =>
  policyPage(state, "membership-deeplink", { policyNo, entityCode });

// ---- support ----

export const getVhisSupportDeeplink = (state: RootState): string =>
  fillDeepLink(getLink(state, "vhis-supprt-deepLink"), getLanguage(state), {});
