// Types of the stored tokens and of the login feature's settings.
import type { FeatureConfig } from "@/framework/state";

/** A token of the main scope, from a sign-in or a renewal. */
export interface TokenRecord {
  token: string;
  /** In seconds, or 0 if unknown. */
  expiresIn: number;
  refreshToken: string;
  refreshTokenExpiresIn: number;
  /** Local time with its UTC offset, such as "2024-03-05T14:00:00+08:00". */
  fetchTime: string;
}

/** The token of an additional scope. */
export interface AdditionalAccessToken {
  scope: string;
  token: string;
  expiresIn: number;
  refreshToken: string;
  fetchTime: string;
}

/** The part of the signed-in customer's state that requests need. */
export interface StoredTokens extends Omit<TokenRecord, "fetchTime"> {
  fetchTime: string | null;
  /** The last access tokens since the sign-in, oldest first. Missing if nobody is signed in. */
  tokens?: string[];
  jovId: string;
  additionalAccessTokens: AdditionalAccessToken[];
}

export interface ScopeConfig {
  scope?: string;
  /** The host to which the sign-in redirects at its end, with its port if it has one. No scheme and no path. */
  redirectUri?: string;
  requestAccessTokenApiUrl?: string;
  refreshAccessTokenApiUrl?: string;
  /** The age, in seconds, from which the token is renewed. */
  refreshTokenAfter?: number;
}

export interface LoginConfig extends FeatureConfig {
  accessToken?: ScopeConfig & { apiKey?: string };
  additionalAccessTokens?: (ScopeConfig & { pelmUri?: string })[];
  additionalAccessTokenRefreshFailurePrompt?: Record<string, unknown>;
  localAuth?: {
    /** The idle time, in seconds, after which the app locks. */
    timeout?: number;
    passcode?: { maxRetry?: number };
    /** Receives a request each time the customer unlocks the app with the PIN, their face or their finger. */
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
