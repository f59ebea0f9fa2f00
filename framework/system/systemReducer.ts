// Stores the app's runtime state: connection, configurations, PIN, sign-out, pending links, and the flags for the
// loading overlay. It isn't saved.
import { createReducer, type Draft, type PayloadActionCreator } from "@reduxjs/toolkit";
import { isEqual } from "es-toolkit/predicate/isEqual";
import { isPlainObject } from "es-toolkit/predicate/isPlainObject";
import {
  APP_INIT_DONE,
  CLEAN_POST_LOGIN_CONFIG_FROM_STATE,
  CLEAR_DEEPLINK,
  PASSCODE_NOT_PASS,
  PASSCODE_PASSED,
  SIGN_OUT,
  SIGN_OUT_COMPLETED,
  SIGN_OUT_START,
} from "../actionTypes";
import { emptyRecord } from "../empty";
import { fetchSystemStatusFailure, fetchSystemStatusSuccess } from "./appActions";
import { SystemInitialState } from "./initialStates";
import { isFilled } from "./isFilled";
import * as bubble from "./speechBubbleActions";
import * as app from "./stateActions";
import * as system from "./systemActions";
import type { ModuleConfig, SystemState, TabScreens } from "./types";

type Flag = { [K in keyof SystemState]: SystemState[K] extends boolean ? K : never }[keyof SystemState];

/** Actions without a payload, and the flags that they set. */
const switches: readonly [type: string, flag: Flag, value: boolean][] = [
  [SIGN_OUT_START, "isSigningOut", true],
  [SIGN_OUT_COMPLETED, "isSigningOut", false],
  [APP_INIT_DONE, "appInit", true],
  [PASSCODE_PASSED, "passcodePass", true],
  [PASSCODE_NOT_PASS, "passcodePass", false],
  [system.NEW_LOGIN_SESSION_START, "isNewLoginSession", true],
  [system.START_PASSCODE, "passcodeAuthorizing", true],
  [system.END_PASSCODE, "passcodeAuthorizing", false],
];

/** Actions whose payload is the flag. Other values than true count as false. */
const flags: readonly [creator: PayloadActionCreator<boolean>, flag: Flag][] = [
  [app.isLoadingQueueIt, "isLoadingQueueIt"],
  [system.setIsPerformingBeforeLoginRedirect, "isPerformingBeforeLoginRedirect"],
  [system.setIsPerformingDeeplinkToDeeplink, "isPerformingDeeplinkToDeeplink"],
  [system.setIsAutoRedirecting, "isAutoRedirecting"],
  [system.setIsQueueItWebviewOpened, "isQueueItWebviewOpened"],
  [system.setIsQueueItSilent, "isQueueItSilent"],
  [system.setIsUserRespondedNotiPermission, "isUserRespondedNotiPermission"],
  [system.setIsUserRespondedBiometricPermission, "isUserRespondedBiometricPermission"],
];

function tabScreens(moduleConfig: ModuleConfig | null | undefined): TabScreens {
  const home: [string, string[]][] = [];
  const other: [string, string[]][] = [];
  for (const [moduleName, feature] of Object.entries(moduleConfig?.modules ?? {})) {
    const tab = feature?.ui?.bottomTab;
    if (tab?.home?.screens?.length) home.push([moduleName, tab.home.screens]);
    if (tab?.screens?.length) other.push([moduleName, tab.screens]);
  }
  return { home: Object.fromEntries(home), other: Object.fromEntries(other) };
}

function clearBubbles(state: Draft<SystemState>) {
  if (state.speechBubbleList.length > 0) state.speechBubbleList = [];
}

export const systemReducer = createReducer(SystemInitialState, (builder) => {
  for (const [type, flag, value] of switches) {
    builder.addCase(type, (state) => {
      state[flag] = value;
    });
  }
  for (const [creator, flag] of flags) {
    builder.addCase(creator, (state, { payload }) => {
      state[flag] = payload === true;
    });
  }
  builder
    .addCase(SIGN_OUT, () => ({ ...SystemInitialState, isSigningOut: true, appInit: true }))

    // Reported by the phone
    .addCase(system.updateSystemIsConnected, (state, { payload }) => {
      state.isConnected = payload;
    })
    .addCase(system.updateSystemConnectionType, (state, { payload }) => {
      state.connectionType = payload;
    })
    .addCase(system.appStateBackground, (state, { payload }) => {
      state.backgroundTime = payload;
    })
    .addCase(system.appStateForeground, (state, { payload }) => {
      state.foregroundTime = payload;
    })

    // Configurations
    .addCase(system.cancelAppUpgrade, (state, { payload }) => {
      state.cancelAppUpgrade = payload;
    })
    .addCase(fetchSystemStatusSuccess, (state, { payload }) => {
      if (!isFilled(payload)) return;
      const { appVersion, systemStatus } = payload;
      const held = state.preLoginConfig;
      // Keeps the same object if the content is equal, so that screens don't render again.
      if (!isEqual(held.appVersion, appVersion)) held.appVersion = appVersion;
      if (!isEqual(held.systemStatus, systemStatus)) held.systemStatus = systemStatus;
      state.systemStatusError = emptyRecord;
    })
    .addCase(fetchSystemStatusFailure, (state, { payload }) => {
      if (isFilled(payload)) state.systemStatusError = payload;
    })
    .addCase(app.fetchPreLoginConfigSuccess, (state, { payload }) => {
      if (isFilled(payload)) state.preLoginConfig = payload as Draft<typeof payload>;
    })
    .addCase(app.fetchPostLoginConfigSuccess, (state, { payload }) => {
      if (!isFilled(payload)) return;
      state.postLoginConfig = payload as Draft<typeof payload>;
      state.tabs = tabScreens(payload.moduleConfig);
    })
    .addCase(CLEAN_POST_LOGIN_CONFIG_FROM_STATE, (state) => {
      state.postLoginConfig = emptyRecord;
    })
    .addCase(app.fetchSupportInfoSuccess, (state, { payload }) => {
      state.supportInfo = { ...state.supportInfo, ...payload };
    })

    // Links and the waiting room
    .addCase(app.setDeeplink, (state, { payload }) => {
      if (!isFilled(payload)) return;
      state.deepLink = payload.url ?? null;
      state.deepLinkOrigin = payload.origin ?? null;
    })
    .addCase(CLEAR_DEEPLINK, (state) => {
      state.deepLink = null;
    })
    .addCase(system.setDestination, (state, { payload }) => {
      state.destination = payload?.destination ?? null;
    })
    .addCase(system.clearDestination, (state) => {
      state.destination = null;
    })
    .addCase(system.setInitialPreloginBannerUid, (state, { payload }) => {
      state.initialPreloginBannerUid = payload ?? null;
    })
    .addCase(app.setQueueItCampaignPass, (state, { payload }) => {
      state.queueItCampaignToken = payload?.token || payload?.queueItToken || "";
    })
    .addCase(app.setQueueItServicePass, (state, { payload }) => {
      state.queueItServiceToken = payload?.token || payload?.queueItToken || "";
    })

    // The chat's pictures and bubbles
    .addCase(system.fetchPagoraAvatorsSuccess, (state, { payload }) => {
      state.avators = payload;
    })
    .addCase(system.setAvators, (state, { payload }) => {
      state.avators = payload ?? null;
    })
    .addCase(bubble.fetchSpeechBubbleSuccess, (state, { payload }) => {
      if (payload.length > 0) state.speechBubbleList = payload;
      else clearBubbles(state);
    })
    .addCase(bubble.fetchSpeechBubbleFailure, clearBubbles)
    .addCase(bubble.fetchClosedSpeechBubbleCustStateSuccess, (state, { payload }) => {
      // Other apps also write to the customer-state service, so check the type. The value is used on every page.
      const isKnown = isPlainObject(payload) && Array.isArray(payload.closedSpeechBubble ?? []);
      state.fetchedClosedSpeechBubbleCustState = isKnown;
      if (isKnown) state.closedSpeechBubbleCustState = payload;
    })
    .addCase(bubble.fetchClosedSpeechBubbleCustStateFailure, (state) => {
      state.fetchedClosedSpeechBubbleCustState = false;
    })
    .addCase(bubble.setClosedSpeechBubbleCustState, (state, { payload }) => {
      state.closedSpeechBubbleCustState = payload ?? emptyRecord;
    })
    .addCase(bubble.updateClosedSpeechBubble, (state, { payload: { sbObj } }) => {
      const held = state.closedSpeechBubbleCustState;
      held.closedSpeechBubble ??= [];
      if (!held.closedSpeechBubble.some(({ sbId }) => sbId === sbObj.sbId)) held.closedSpeechBubble.push(sbObj);
    });
});
