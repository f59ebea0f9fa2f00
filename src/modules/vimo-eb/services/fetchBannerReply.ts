/*
 * Builds the address of the banner service from a template, fetches it with the customer's token
 * and returns the parsed body, which callers must still check. Any status but 200 rejects with the
 * reply itself.
 */
import { store } from "@/framework/store/storeIndex";
import { getLanguage } from "@/framework/system/getLanguage";
import { appInfoHeader } from "@/net/configHeaders";
import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { fillAddress } from "@/net/fillAddress";
import { isRefusal } from "@/net/isRefusal";
import type { PolicyNumbers } from "@/src/shared/policies/group/policyBannerActions";
import { getBannerApiBaseUrl } from "@/src/shared/policies/group/selectors";

/**
 * In ordinary quotes, `${policyNumber}` stays as literal text. It is a placeholder for
 * `fillAddress`, so don't turn this into a template literal.
 */
const POLICY =
  "&policyNumber=${policyNumber}&certificateNumber=${certificateNumber}&dependentNumber=${dependentNumber}";

/**
 * Fetches the insurer's banners for a page. The numbers may come from a web page's address, so `fillAddress` escapes
 * them.
 */
export async function fetchBannerReply(featureName: string, policy?: PolicyNumbers): Promise<unknown> {
  const state = store.getState();
  const language = getLanguage(state);
  // Here `\${` keeps a placeholder, while a plain `${` is filled at once. Without a policy, its
  // three parameters are left out.
  const template = `${getBannerApiBaseUrl(state)}&featureName=\${featureName}${policy ? POLICY : ""}&language=\${language}`;
  // The address takes the language in capitals, such as `ZH`, while the header below keeps it as
  // `zh`.
  const url = fillAddress(template, { ...policy, featureName, language: language.toUpperCase() });
  const headers = {
    "Content-Type": "application/json",
    Accept: "application/json",
    "Accept-Language": language,
    "X-JOV-APP-INFO": appInfoHeader(),
  };
  const reply = await duVirFetchWithToken(url, { method: "GET", headers }, undefined, isRefusal);
  if (reply.status !== 200) throw reply;
  return reply.json();
}
