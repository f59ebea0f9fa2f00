// Tokens as the app keeps them, and the settings of the services that issue them.
import type { FeatureConfig } from "@/framework/state";

/** A token of the main scope, as a sign-in or a renewal brings it. */
export interface TokenRecord {
  token: string;
  /** Seconds; 0 when unknown. */
  expiresIn: number;
  refreshToken: string;
  refreshTokenExpiresIn: number;
  /** Local time with offset, to the second. */
  fetchTime: string;
}

/** The token of one further scope. */
export interface AdditionalAccessToken {
  scope: string;
  token: string;
  expiresIn: number;
  refreshToken: string;
  fetchTime: string;
}

/** What requests need of the signed-in customer's state. */
export interface StoredTokens extends Omit<TokenRecord, "fetchTime"> {
  fetchTime: string | null;
  /** The last access tokens since the sign-in, oldest first. None: signed out. */
  tokens?: string[];
  jovId: string;
  additionalAccessTokens: AdditionalAccessToken[];
}

export interface ScopeConfig {
  scope?: string;
  /** The host at which the sign-in ends, with its port if it has one: no scheme and no path. */
  redirectUri?: string;
  requestAccessTokenApiUrl?: string;
  refreshAccessTokenApiUrl?: string;
  /** Age in seconds from which a token is renewed. */
  refreshTokenAfter?: number;
}

export interface LoginConfig extends FeatureConfig {
  accessToken?: ScopeConfig & { apiKey?: string };
  additionalAccessTokens?: (ScopeConfig & { pelmUri?: string })[];
  additionalAccessTokenRefreshFailurePrompt?: Record<string, unknown>;
  localAuth?: {
    /** Idle seconds after which the app locks. */
    timeout?: number;
    passcode?: { maxRetry?: number };
    /** Hears of each unlocking by passcode. */
    loginLogApiUrl?: string;
    loginLogApiKey?: string;
    [key: string]: unknown;
  };
  ui?: FeatureConfig["ui"] & {
    background?: string;
    mainScreen?: { signInButton?: { url?: string }; signUpButton?: { url?: string }; swiper?: unknown[] };
  };
  termsConditions?: { getCustomerStateUrl?: string; setCustomerStateUrl?: string };
  userConfigApiUrl?: string;
  systemStatusUrl?: string;
  vimoWebVersionApiUrl?: string;
  vimoWebVersion?: string;
  gaConfigClient?: string;
}
