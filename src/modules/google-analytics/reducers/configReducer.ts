import type { Action } from "@/framework/state";
import { recordPreviousScreen, setFirebaseAppId, setFirebaseInstallationToken } from "../actions/configActions";
import { settingsReducer } from "../definition";
import type { AnalyticsConfig } from "../types";

export function configReducer(state: AnalyticsConfig | undefined, action: Action): AnalyticsConfig {
  if (recordPreviousScreen.match(action)) return { ...state, gaPreviousScreen: action.payload };
  if (setFirebaseAppId.match(action)) return { ...state, firebaseAppId: action.payload };
  if (setFirebaseInstallationToken.match(action)) return { ...state, firebaseFcmToken: action.payload };
  return settingsReducer(state, action);
}
