// The login feature's part of the state.
import type { Dispatch } from "@/framework/state";
import type { ConsumerLogin, UserConfig } from "@/framework/system/types";
import type { AdditionalAccessToken, LoginConfig, StoredTokens, TokenRecord } from "@/net/auth/types";
import type { BeforeFetch, FetchOptions, JudgeFailure } from "@/net/duVirFetchWithToken";
import type { Reply } from "@/platform/http/http";
import type { SupportMode } from "./LocalAuthenticationUtil";

/** How this customer gets back in. The passcode is never kept, only its salted hash. */
export interface LocalAuth {
  /** What he has chosen in place of the passcode, "PASSCODE" for nothing. Empty while he hasn't answered. */
  mode: SupportMode | "";
  /** When he put that question off, as ISO text. */
  requestBiometricPermissionTimestamp: string;
  passcodeHash: string;
  passcodeSalt: string;
  /** Wrong entries since the last right one. */
  failedCount: number;
}

/** What is kept of the customer's record for the next start: no policies and no contacts. */
export interface KeptConsumerLogin extends Omit<ConsumerLogin, "profile"> {
  profile: object[];
  loginId: string;
  /** The app version that wrote it. */
  deviceVersion: string;
}

/** The signed-in customer, saved on the device. */
export interface AuthState extends StoredTokens {
  localAuth: LocalAuth;
  consumerLogin: KeptConsumerLogin | null;
  /** Tags by which content is chosen. */
  cmsProfile: string[] | null;
  servicingProfile?: string[] | null;
  policiesHash: string | null;
  /** Whether a changed user configuration waits to be applied: 0 no, 1 yes, 2 it's being applied. */
  reloadConfigState: 0 | 1 | 2;
  /** His sign-out has begun. A start that finds this goes on with it. */
  isLeaving?: boolean;
  isForceLogout?: boolean;
  isNoAlert?: boolean;
  error: unknown;
  isLogout: unknown;
}

/** How the last fetches of the customer's configuration went. */
export interface UserFetchState {
  /** A fetch in the background has failed since the sign-in. */
  postLoginError: boolean;
  error?: unknown;
  userConfig?: UserConfig;
}

/** An entry of the customer-state store. */
export interface CustomerStateEntry {
  custKey?: string;
  custValue?: string;
}

/** Whether the customer-state store has an entry of the asked key, saved on the device. */
export interface TermsState {
  /** Null until it was read. */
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
    /** Gives a setting that other features show when a scope's token can't be renewed. */
    getAdditionalAccessTokenRefreshFailurePrompt(state: RootState): Readonly<Record<string, unknown>>;
    /** A request in the customer's name. */
    duVirFetchWithToken(
      url: string,
      options?: FetchOptions,
      onBeforeFetch?: BeforeFetch,
      onError?: JudgeFailure,
      chances?: number,
    ): Promise<Reply>;
    tokenRefreshRequired(): boolean;
    refreshToken(chances?: number): Promise<void>;
    /** Renews a further scope's token when it is due. */
    validateAdditionalAccessToken(scope: string): Promise<void>;
    /** Creates the action that signs in with a token. */
    saveToken(token: TokenRecord): Action;
    /** Creates the action that starts the sign-out. */
    signOut(payload?: unknown): Action;
    /** Locks the app. */
    showPasscode(): void;
    hidePasscode(): void;
    /** Creates the action that tells that the customer's configuration is there. */
    signIn(): Action;
    onGetCustomerStateRequest(dispatch: Dispatch, channel: string, custKey: string): void;
    onSetCustomerStateRequest(dispatch: Dispatch, channel: string, custKey: string, value: string): void;
  }
}
