// Selectors for the login feature's settings, which come from the server.
import { emptyList, emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { stringFormatter } from "../stringFormatter";
import type { LoginConfig } from "./types";

const config = (state: RootState): LoginConfig => state["vimo-login"]?.config ?? emptyRecord;

// Tokens
export const getRequestAccessTokenApiUrl = (state: RootState) => config(state).accessToken?.requestAccessTokenApiUrl;
export const getRefreshAccessTokenApiUrl = (state: RootState) => config(state).accessToken?.refreshAccessTokenApiUrl;
export const getRefreshTokenAfter = (state: RootState) => config(state).accessToken?.refreshTokenAfter ?? 300;
export const getAccessTokenRedirectUri = (state: RootState) => config(state).accessToken?.redirectUri;
export const getAccessTokenScope = (state: RootState) => config(state).accessToken?.scope;
export const getApiKey = (state: RootState) => config(state).accessToken?.apiKey;

/** The additional scopes for which a sign-in requests tokens. */
export const getAdditionalAccessTokens = (state: RootState) => config(state).additionalAccessTokens ?? emptyList;
export const getAdditionalAccessTokenRefreshFailurePrompt = (state: RootState) =>
  config(state).additionalAccessTokenRefreshFailurePrompt ?? emptyRecord;

// Passcode and idle lock
export const getLocalAuthConfig = (state: RootState) => config(state).localAuth ?? emptyRecord;
export const getLocalAuthMaxPasscodeFailedCount = (state: RootState) => config(state).localAuth?.passcode?.maxRetry;
export const getTimeoutInSeconds = (state: RootState) => config(state).localAuth?.timeout;

// Services
export const getUserConfigApiUrl = (state: RootState) => config(state).userConfigApiUrl;
export const getSystemStatusApiUrl = (state: RootState) => config(state).systemStatusUrl;
export const getVimoWebVersionApiUrl = (state: RootState) => config(state).vimoWebVersionApiUrl;
export const getVimoWebVersion = (state: RootState) => config(state).vimoWebVersion ?? "";
export const gaConfigClient = (state: RootState) => config(state).gaConfigClient;

// Screens
export const getBackgound = (state: RootState) => config(state).ui?.background;
export const getWelcomeScreenSwiper = (state: RootState) => config(state).ui?.mainScreen?.swiper ?? emptyList;
export const getSignInUrl = (state: RootState) => config(state).ui?.mainScreen?.signInButton?.url;
export const getRegistrationUrl = (state: RootState) =>
  stringFormatter(config(state).ui?.mainScreen?.signUpButton?.url ?? "", { language: getLanguage(state) });
