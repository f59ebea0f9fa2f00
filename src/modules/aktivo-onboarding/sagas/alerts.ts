// What the customer is told and asked about his trackers.
import { call, select } from "typed-redux-saga";
import { pop } from "@/framework/navigation/navigationService";
import { os } from "@/platform/device/os";
import { openSettings } from "@/platform/links/links";
import { findOpen, isInFront } from "@/platform/navigation/navigation";
import { jovAlert } from "@/src/components/jovAlert";
import * as selectors from "@/src/shared/tracker/configSelectors";
import type { AlertTexts } from "@/src/shared/tracker/types";
import type { aktivoCallFailure } from "../actions/aktivoActions";
import { definition } from "../definition";
import { TRACKER_SETTING_SCREEN_NAME } from "../screenNames";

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

/** The settings screen, when the customer sees it, be it under a pop-up that is just closing. */
function findSettings(): string | undefined {
  const id = findOpen(`${definition.moduleName}/${TRACKER_SETTING_SCREEN_NAME}`);
  return id && isInFront(id) ? id : undefined;
}

/** Elsewhere only who has asked for something is told. */
export function* handleFailure({ payload }: ReturnType<typeof aktivoCallFailure>) {
  const settings = yield* call(findSettings);
  if (!settings && !payload.isAnswer) return;
  yield* showErrorAlert(payload.errorCode);
  if (settings) yield* call(pop, settings);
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
