// What the customer is told and asked about his trackers.
import { call, select } from "typed-redux-saga";
import { pop } from "@/framework/navigation/navigationService";
import { ScreenIdStack } from "@/framework/navigation/screenIdStack";
import { getComponentId } from "@/framework/system/navigationSelectors";
import { openSettings } from "@/platform/links";
import { os } from "@/platform/os";
import { jovAlert } from "@/src/components/jovAlert";
import type { aktivoCallFailure } from "../actions/aktivoActions";
import * as selectors from "../configSelectors";
import { TRACKER_SETTING_SCREEN_NAME } from "../screenNames";
import type { AlertTexts } from "../types";

/** Gives the place of the pressed button. There is no other way on. */
const showAlert = (title = "", message = "", buttons: readonly (string | undefined)[] = []): Promise<number> =>
  new Promise((resolve) => {
    const all = buttons.map((text, index) => ({ text, onPress: () => resolve(index) }));
    jovAlert(title, message, all, { cancelable: false }, true);
  });

/** The common message of the tracker's failures. */
export function* showErrorAlert(errorCode = "") {
  const { title, content = "", error } = yield* select(selectors.getErrorAlert);
  yield* call(showAlert, title, `${content}\n(${errorCode})`, [error]);
}

/** Elsewhere the customer hasn't asked for anything. */
export function* handleFailure({ payload }: ReturnType<typeof aktivoCallFailure>) {
  if (ScreenIdStack.getCurrentScreenId() !== `aktivo-onboarding/${TRACKER_SETTING_SCREEN_NAME}`) return;
  yield* showErrorAlert(payload?.errorCode);
  yield* call(pop, yield* select(getComponentId));
}

/** Whether the customer gives the source up. */
export function* showChangeDeviceAlert({ title, content, no, yes }: AlertTexts) {
  return (yield* call(showAlert, title, content, [no, yes])) === 1;
}

/** The app may not ask again, so the customer has to allow it there. */
export function* showRedirectSettingAlert() {
  const texts = os() === "ios" ? selectors.getIOSRedirectSettingAlert : selectors.getAndroidRedirectSettingAlert;
  const { title, content, close, ok } = yield* select(texts);
  if ((yield* call(showAlert, title, content, [close, ok])) === 1) yield* call(openSettings);
}
