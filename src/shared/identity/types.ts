// Types of the login feature: its state, and its operations for other features.
import type { Dispatch } from "@/framework/state";
import type { ConsumerLogin, UserConfig } from "@/framework/system/types";
import type { AdditionalAccessToken, LoginConfig, StoredTokens, TokenRecord } from "@/net/auth/types";
import type { AcceptFailure, BeforeFetch, FetchOptions } from "@/net/duVirFetchWithToken";
import type { Reply } from "@/platform/http/http";
import type { SupportMode } from "./LocalAuthenticationUtil";

/** How this customer unlocks the app. The PIN itself is never stored, only its salted hash. */
export interface LocalAuth {
  /**
   * Face or fingerprint if the customer has chosen it, or "PASSCODE" for only the PIN. Empty until they have chosen.
   */
  mode: SupportMode | "";
  /** The time when the customer postponed the question about face or fingerprint, as ISO text. */
  requestBiometricPermissionTimestamp: string;
  passcodeHash: string;
  passcodeSalt: string;
  /** The number of wrong entries since the last right one. */
  failedCount: number;
}

/** The part of the customer's record that is saved for the next start, without policies and contacts. */
export interface SavedConsumerLogin extends Omit<ConsumerLogin, "profile"> {
  profile: object[];
  loginId: string;
  /** The app version that saved it. */
  deviceVersion: string;
}

/** The signed-in customer, saved on the device. */
export interface AuthState extends StoredTokens {
  localAuth: LocalAuth;
  consumerLogin: SavedConsumerLogin | null;
  /** Tags that select the content for this customer. */
  cmsProfile: string[] | null;
  servicingProfile?: string[] | null;
  policiesHash: string | null;
  /** 0: there is no changed user configuration. 1: one waits to be applied. 2: it's being applied. */
  reloadConfigState: 0 | 1 | 2;
  /** True once a sign-out has begun. If the app is killed meanwhile, the next start finishes it. */
  isLeaving?: boolean;
  isForceLogout?: boolean;
  isNoAlert?: boolean;
  error: unknown;
  isLogout: unknown;
}

/** The results of the last requests for the customer's configuration. */
export interface UserFetchState {
  /** True if the last request in the background has failed. */
  postLoginError: boolean;
  error?: unknown;
  userConfig?: UserConfig;
}

/** An entry of the customer-state store. */
export interface CustomerStateEntry {
  custKey?: string;
  custValue?: string;
}

/** The result of the last lookup in the customer-state store, saved on the device. */
export interface TermsState {
  /** True if the store has a value for the key. Null until it was read. */
  tncStatus: boolean | null;
  error?: unknown;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-login"?: { config?: LoginConfig; user?: UserFetchState };
  }
  interface PersistedState {
    auth?: AuthState;
    "vimo-login"?: TermsState;
  }
  interface NamedOperations {
    getToken(state: RootState): string;
    getRefreshToken(state: RootState): string;
    getIsLogin(state: RootState): boolean;
    getJovId(state: RootState): string;
    getTokenExpireIn(state: RootState): number;
    getTokenFetchTime(state: RootState): string | null;
    getAdditionalAccessTokens(state: RootState): readonly AdditionalAccessToken[];
    getTimeoutInSeconds(state: RootState): number | undefined;
    getUserConfigApiUrl(state: RootState): string | undefined;
    /** Returns a setting that other features show if a scope's token can't be renewed. */
    getAdditionalAccessTokenRefreshFailurePrompt(state: RootState): Readonly<Record<string, unknown>>;
    /** Sends a request in the customer's name. */
    duVirFetchWithToken(
      url: string,
      options?: FetchOptions,
      onBeforeFetch?: BeforeFetch,
      onError?: AcceptFailure,
      chances?: number,
    ): Promise<Reply>;
    tokenRefreshRequired(): boolean;
    refreshToken(chances?: number): Promise<void>;
    /** Renews the token of an additional scope if it's due. */
    validateAdditionalAccessToken(scope: string): Promise<void>;
    /** Creates the action that signs in with a token. */
    saveToken(token: TokenRecord): Action;
    /** Creates the action that starts the sign-out. */
    signOut(payload?: unknown): Action;
    /** Locks the app. */
    showPasscode(): void;
    hidePasscode(): void;
    /** Creates the action that reports the customer's configuration as loaded. */
    signIn(): Action;
    onGetCustomerStateRequest(dispatch: Dispatch, channel: string, custKey: string): void;
    onSetCustomerStateRequest(dispatch: Dispatch, channel: string, custKey: string, value: string): void;
  }
}
