import { emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import type { EHubPageConfig, PartnerServiceConfig, PartnerToken } from "./types";

/** `moduleName` may come from a link, so names such as "constructor" mustn't find anything. */
export function getPartnerConfig(state: RootState, moduleName: string): PartnerServiceConfig {
  const features = state as Readonly<Record<string, { config?: PartnerServiceConfig } | undefined>>;
  return (Object.hasOwn(features, moduleName) && features[moduleName]?.config) || emptyRecord;
}

/** Always an empty record: nothing writes this part of the state yet. */
export const getCardViewConfig = (state: RootState, moduleName: string): unknown =>
  (state as Record<string, { moduleConfig?: Record<string, unknown> } | undefined>)["vimo-e-hub/app"]?.moduleConfig?.[
    moduleName
  ] ?? emptyRecord;

export const getTitle = (state: RootState, moduleName: string): string =>
  getPartnerConfig(state, moduleName).title?.[getLanguage(state)] ?? "";
export const getEHubAuthTokenAPIEndpoint = (state: RootState, moduleName: string): string =>
  getPartnerConfig(state, moduleName).ehubAuthToken?.url ?? "";
export const getEHubAuthTokenParamName = (state: RootState, moduleName: string): string =>
  getPartnerConfig(state, moduleName).ehubAuthToken?.authTokenParamName ?? "";

function token(state: RootState, moduleName: string): PartnerToken | undefined {
  const tokens = state["vimo-e-hub"]?.eHub?.authTokenPayload ?? emptyRecord;
  return Object.hasOwn(tokens, moduleName) ? (tokens as Record<string, PartnerToken>)[moduleName] : undefined;
}
export const getAuthTokenPayload = (state: RootState, moduleName: string): string | null =>
  token(state, moduleName)?.authTokenPayload ?? null;
/**
 * Returns true while the partner's token is loading. Only the hub feature loads tokens. Without it, this is always
 * false, so that partners' pages don't wait.
 */
export const getIsAuthTokenLoading = (state: RootState, moduleName: string): boolean =>
  token(state, moduleName)?.authTokenPayload === null;
export const getAuthTokenParamName = (state: RootState, moduleName: string): string | null =>
  token(state, moduleName)?.authTokenParamName ?? null;

export const getPageConfig = (state: RootState): EHubPageConfig =>
  state["vimo-e-hub"]?.config?.mindhealth ?? emptyRecord;
