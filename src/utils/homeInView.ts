// Checks whether the home screen is in front, with nothing over it. Messages wait for that.
import { type SagaGenerator, select } from "typed-redux-saga";
import { VIMO_HOME_REVAMP_APPEARED } from "@/framework/actionTypes";
import { navComponentDidDisappear } from "@/framework/system/systemActions";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { currentTree, frontScreen } from "@/platform/navigation/navigation";
import { HOME_SCREEN_ID } from "./homeScreenId";

/** The actions after which `isHomeInView` may have become true. */
export const HOME_VIEW_ACTIONS = [VIMO_HOME_REVAMP_APPEARED, navComponentDidDisappear.type];

export function* isHomeInView(): SagaGenerator<boolean> {
  const isFree = frontScreen()?.name === HOME_SCREEN_ID && currentTree().overlays.length === 0;
  return isFree && (yield* select(getIsUnlocked));
}
