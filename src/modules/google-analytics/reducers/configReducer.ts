import type { Action } from "@/framework/state";
import {
  recordPreviousScreen,
  setFirebaseAppId,
  setFirebaseInstallationToken,
} from "@/src/shared/analytics/actions/configActions";
import type { AnalyticsConfig } from "@/src/shared/analytics/types";
import { settingsReducer } from "../definition";

export function configReducer(state: AnalyticsConfig | undefined, action: Action): AnalyticsConfig {
  if (recordPreviousScreen.match(action)) return { ...state, gaPreviousScreen: action.payload };
  if (setFirebaseAppId.match(action)) return { ...state, firebaseAppId: action.payload };
  if (setFirebaseInstallationToken.match(action)) return { ...state, firebaseFcmToken: action.payload };
  return settingsReducer(state, action);
}
