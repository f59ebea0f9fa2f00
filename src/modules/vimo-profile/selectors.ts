import { emptyList, emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { Contacts, ProfileConfig } from "./types";

/** The id under which push messages reach this installation. */
export const getDeviceId = (state: RootState): string => state.persistedReducer?.["vimo-profile"]?.deviceId ?? "";

const config = (state: RootState): ProfileConfig | undefined => state["vimo-profile"]?.config;

export const getSupportedLanguages = (state: RootState): Readonly<Record<string, string>> =>
  config(state)?.supportedLanguages ?? emptyRecord;

export const getTermsConditionsDeepLink = (state: RootState) => config(state)?.termsConditionsDeepLink ?? "";
export const getPicsDeepLink = (state: RootState) => config(state)?.picsDeepLink ?? "";
export const getSecurityAwarenessDeepLink = (state: RootState) => config(state)?.securityAwarenessDeepLink ?? "";
export const getDeleteAccountDeepLink = (state: RootState) => config(state)?.deleteAccountDeepLink ?? "";

/** Returns the link that opens after the PIN. */
export function getAuthRedirectDeeplink(state: RootState, key: string): string | LinkTemplate {
  const links = config(state)?.authRedirect ?? emptyRecord;
  return Object.hasOwn(links, key) ? (links[key] ?? emptyRecord) : emptyRecord;
}

export const getEbContactInfo = (state: RootState): Contacts => config(state)?.ebContactInfo || emptyList;
export const getIndividualPolicyContactInfo = (state: RootState): Contacts =>
  config(state)?.individualPolicyContactInfo || emptyList;
export const getTenholtContactInfo = (state: RootState): Contacts => config(state)?.tenholtContactInfo || emptyList;
export const getGIContactInfo = (state: RootState): Contacts => config(state)?.giContactInfo || emptyList;
