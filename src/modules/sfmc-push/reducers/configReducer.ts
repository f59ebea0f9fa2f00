import type { UnknownAction } from "@reduxjs/toolkit";
import { REGISTER_NOTIFICATION_SUCCESS } from "@/framework/actionTypes";
import type { SfmcConfig } from "@/src/shared/notifications/types";
import { settingsReducer } from "../definition";

export function configReducer(state: SfmcConfig | undefined, action: UnknownAction): SfmcConfig {
  const { type, payload } = action;
  if (type === REGISTER_NOTIFICATION_SUCCESS && typeof payload === "string" && payload) {
    return { ...state, deviceId: payload };
  }
  return settingsReducer(state, action);
}
