import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { getSystemDomain } from "@/framework/system/systemConfigSelectors";
import { getPageToken } from "@/net/auth/renewTokenForPage";
import { fillAddress } from "@/net/fillAddress";
import { fillDeepLink } from "@/net/fillDeepLink";
import { isTrustedAddress } from "@/net/isTrustedAddress";
import { getClientId } from "@/src/shared/analytics/selectors";
import { getCustomerFirstEB } from "@/src/shared/customer/selectors";
import { getTopUpDeepLink } from "@/src/shared/messages/bannerSettings";

const PAGE =
  "/${language}/duvir/eb/vimo/top-up-journey?policy_number=${policyNumber}&entity_code=${entityCode}&certificate_number=${certificateNumber}&dependentNo=${dependentNumber}&clientId=${clientId}&env=app";

/** Returns the link to the page where the customer can top up their first group policy. */
export function topUpLink(state: RootState): string {
  const language = getLanguage(state);
  const { policyNumber, entityCode, certificateNumber, dependentNumber } = getCustomerFirstEB(state) ?? {};
  const policy = { policyNumber, entityCode, certificateNumber, dependentNumber };
  const url = getSystemDomain(state) + fillAddress(PAGE, { language, ...policy, clientId: getClientId(state) });
  const token = isTrustedAddress(url) ? getPageToken(state) : "";
  // Keep `token` first: values are filled in one after the other. If it came later, another value could contain its
  // placeholder and receive the token.
  return fillDeepLink(getTopUpDeepLink(state), language, { token, url, label: "" });
}
