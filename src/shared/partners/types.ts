// The hub of partner services: its settings, and what it offers to other features. Each partner knows the customer by
// a token of its own.
import type { Action, RootState as AppState, FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";

type LangText = Readonly<Record<string, string>>;

/** The page with the partners' cards. Pictures are names of ours, or addresses. */
export interface EHubPageConfig {
  title?: LangText;
  arrow?: { text?: LangText; image?: string };
  banner?: { title?: LangText; desc?: LangText; smallViewPointImage?: string };
  /** Which partner serves a service of the customer's record. The service's name stands in small letters. */
  featuresMapping?: Readonly<Record<string, string>>;
}

export interface EHubConfig extends FeatureConfig {
  mindhealth?: EHubPageConfig;
}

/** A partner's settings: its card in the hub, its page there, and how it learns who comes. */
export interface PartnerServiceConfig extends FeatureConfig {
  title?: LangText;
  subtitle?: LangText;
  shortDesc?: LangText;
  /** HTML. */
  fullDesc?: LangText;
  btnLabel?: LangText;
  icon?: string;
  lockedIcon?: string;
  /** An icon of the kit, drawn in place of the two above. */
  iconKey?: string;
  picture?: string;
  deepLink?: string | LinkTemplate;
  /** Where a locked card leads. */
  deepLinkLock?: string | LinkTemplate;
  ehubAuthToken?: { url?: string; authTokenParamName?: string };
  /** Servers send these, and nothing depends on them. */
  webViewRedirects?: readonly unknown[];
  customerStateUrl?: string;
  customerStateChannel?: string;
  customerStateKeyPrefix?: string;
  vimoXpApiUrl?: string;
}

/** Null while the request runs, "" after a failure. */
export interface PartnerToken {
  authTokenPayload: string | null;
  authTokenParamName: string | null;
}

export interface EHubState {
  /** By partner: pages of several may be open. */
  authTokenPayload?: Readonly<Record<string, PartnerToken>>;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-e-hub"?: { config?: EHubConfig; eHub?: EHubState };
  }
  interface NamedOperations {
    /** Where the partner's token comes from. Empty for partners without one. */
    getEHubAuthTokenAPIEndpoint(state: AppState, moduleName: string): string;
    /** Under this name the partner's site expects the token. */
    getEHubAuthTokenParamName(state: AppState, moduleName: string): string;
    /** Null until the token has come, "" when it couldn't be had. */
    getAuthTokenPayload(state: AppState, moduleName: string): string | null;
    getAuthTokenParamName(state: AppState, moduleName: string): string | null;
    /** Asks for the partner's token. */
    fetchEhubPayload(moduleName: string): Action;
  }
}
