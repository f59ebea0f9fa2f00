import { createAction, createReducer } from "@reduxjs/toolkit";
import { defineFeature } from "@/framework/defineFeature";
import { emptyRecord } from "@/framework/empty";
import type { FeatureConfig, RootState } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import { serializeError } from "@/net/serializeError";
import type { Origin } from "@/platform/links/links";
import type { AlertTexts } from "@/src/shared/partners/showPartnerError";

interface LuckydrawConfig extends FeatureConfig {
  luckydrawTokenEndpoint?: { url?: string };
  luckydrawLandingEndpoint?: { deepLink?: string | LinkTemplate };
  luckydrawDisclaimerDeeplink?: { deepLink?: string | LinkTemplate };
  errorMessage?: AlertTexts;
}

interface LuckydrawState {
  /** The partner's ticket for this customer. */
  luckydrawToken: string | null;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-ps-luckydraw"?: { config?: LuckydrawConfig; psLuckydraw?: LuckydrawState };
  }
}

export const { definition, appendServerConfig, configReducer } = defineFeature<LuckydrawConfig>("vimo-ps-luckydraw");

const type = (name: string) => `app/vimo-ps-luckydraw/actions/deepLinkActions/${name}`;
const link = (_componentId: string, url: string, origin: Origin = "outside") => ({ payload: { url, origin } });
const failure = (error: unknown) => ({ payload: { error: serializeError(error) } });

export const deepLinkToLuckydrawDisclaimer = createAction(type("DEEPLINK_TO_LUCKYDRAW_DISCLAIMER"), link);
export const deepLinkToXGateLuckydraw = createAction(type("DEEPLINK_TO_XGATE_LUCKYDRAW"), link);
export const fetchLuckydrawTokenStart = createAction(type("FETCH_LUCKYDRAW_TOKEN_START"));
export const fetchLuckydrawTokenSuccess = createAction<{ luckydrawToken: string }>(
  type("FETCH_LUCKYDRAW_TOKEN_SUCCESS"),
);
export const fetchLuckydrawTokenFailure = createAction(type("FETCH_LUCKYDRAW_TOKEN_FAILURE"), failure);
export const redirectToXGateLuckydrawFailure = createAction(type("REDIRECT_TO_XGATE_LUCKYDRAW_FAILURE"), failure);

const initial: LuckydrawState = { luckydrawToken: null };

export const psLuckydrawReducer = createReducer(initial, (builder) => {
  builder.addCase(fetchLuckydrawTokenSuccess, (_state, { payload }) => payload);
});

const config = (state: RootState): LuckydrawConfig => state["vimo-ps-luckydraw"]?.config ?? emptyRecord;

export const getLuckydrawTokenEndpoint = (state: RootState) => config(state).luckydrawTokenEndpoint?.url ?? "";
export const getLuckydrawLandingEndpoint = (state: RootState) =>
  config(state).luckydrawLandingEndpoint?.deepLink ?? emptyRecord;
export const getLuckydrawDisclaimerDeeplink = (state: RootState) => config(state).luckydrawDisclaimerDeeplink?.deepLink;
export const getRedirectErrorMessage = (state: RootState) => config(state).errorMessage;
