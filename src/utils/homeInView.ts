// When the home screen is there for the customer to read something over it.
import { delay, type SagaGenerator, select } from "typed-redux-saga";
import { VIMO_HOME_REVAMP_APPEARED } from "@/framework/actionTypes";
import { ScreenIdStack } from "@/framework/navigation/screenIdStack";
import { getComponentId } from "@/framework/system/navigationSelectors";
import { navComponentDidDisappear } from "@/framework/system/systemActions";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { isInFront } from "@/platform/navigation/navigation";
import { HOME_SCREEN_ID } from "./homeScreenId";

/** It has come into view, or may have lost what lay over it. */
export const HOME_OCCASIONS = [VIMO_HOME_REVAMP_APPEARED, navComponentDidDisappear.type];

export function* isHomeInView(): SagaGenerator<boolean> {
  // By the next turn it's known what is in view now.
  yield* delay(0);
  const componentId = yield* select(getComponentId);
  const isAtHome = ScreenIdStack.getCurrentScreenId() === HOME_SCREEN_ID && isInFront(componentId);
  return isAtHome && (yield* select(getIsUnlocked));
}
