// Types of the hub of partner services: its settings, its state, and its operations for other features. Each partner
// has its own token for the customer.
import type { Action, RootState as AppState, FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";

type LangText = Readonly<Record<string, string>>;

/** The page with the partners' cards. Pictures are built-in names or addresses. */
export interface EHubPageConfig {
  title?: LangText;
  arrow?: { text?: LangText; image?: string };
  banner?: { title?: LangText; desc?: LangText; smallViewPointImage?: string };
  /** The partner's module name for each service in the customer's record. The keys are in lower case. */
  featuresMapping?: Readonly<Record<string, string>>;
}

export interface EHubConfig extends FeatureConfig {
  mindhealth?: EHubPageConfig;
}

/** A partner's settings: its card and page in the hub, and the source of its token. */
export interface PartnerServiceConfig extends FeatureConfig {
  title?: LangText;
  subtitle?: LangText;
  shortDesc?: LangText;
  /** HTML. */
  fullDesc?: LangText;
  btnLabel?: LangText;
  icon?: string;
  lockedIcon?: string;
  /** The name of an icon in the UI kit. It replaces `icon` and `lockedIcon`. */
  iconKey?: string;
  picture?: string;
  deepLink?: string | LinkTemplate;
  /** The link that a locked card opens. */
  deepLinkLock?: string | LinkTemplate;
  ehubAuthToken?: { url?: string; authTokenParamName?: string };
  /** The server sends these five, but the app doesn't use them. */
  webViewRedirects?: readonly unknown[];
  customerStateUrl?: string;
  customerStateChannel?: string;
  customerStateKeyPrefix?: string;
  vimoXpApiUrl?: string;
}

/** `authTokenPayload` is null while the request runs, and "" after a failure. */
export interface PartnerToken {
  authTokenPayload: string | null;
  authTokenParamName: string | null;
}

export interface EHubState {
  /** By module name, since pages of several partners may be open. */
  authTokenPayload?: Readonly<Record<string, PartnerToken>>;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-e-hub"?: { config?: EHubConfig; eHub?: EHubState };
  }
  interface NamedOperations {
    /** Returns the address that provides the partner's token, or "" if the partner has none. */
    getEHubAuthTokenAPIEndpoint(state: AppState, moduleName: string): string;
    /** Returns the name of the parameter in which the partner's site expects the token. */
    getEHubAuthTokenParamName(state: AppState, moduleName: string): string;
    /** Returns null until the token has loaded, and "" if that failed. */
    getAuthTokenPayload(state: AppState, moduleName: string): string | null;
    getAuthTokenParamName(state: AppState, moduleName: string): string | null;
    /** Returns the action that loads the partner's token. */
    fetchEhubPayload(moduleName: string): Action;
  }
}
