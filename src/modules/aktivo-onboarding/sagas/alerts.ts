// Alerts and questions about the customer's sources of steps.
import { call, select } from "typed-redux-saga";
import { pop } from "@/framework/navigation/navigationService";
import { os } from "@/platform/device/os";
import { openSettings } from "@/platform/links/links";
import { findOpenScreenId, isInFront } from "@/platform/navigation/navigation";
import { jovAlert } from "@/src/components/jovAlert";
import * as selectors from "@/src/shared/tracker/configSelectors";
import type { AlertTexts } from "@/src/shared/tracker/types";
import type { aktivoCallFailure } from "../actions/aktivoActions";
import { definition } from "../definition";
import { TRACKER_SETTING_SCREEN_NAME } from "../screenNames";

/** Resolves with the index of the pressed button. The customer can't close the alert without a button. */
const showAlert = (title = "", message = "", buttons: readonly (string | undefined)[] = []): Promise<number> =>
  new Promise((resolve) => {
    const all = buttons.map((text, index) => ({ text, onPress: () => resolve(index) }));
    jovAlert(title, message, all, { cancelable: false }, true);
  });

/** Shows the error message that all of the tracker's failures share. */
export function* showErrorAlert(errorCode = "") {
  const { title, content = "", error } = yield* select(selectors.getErrorAlert);
  yield* call(showAlert, title, `${content}\n(${errorCode})`, [error]);
}

/** Returns the settings screen's id if it's the front screen, even if a pop-up that is just closing still covers it. */
function findSettings(): string | undefined {
  const id = findOpenScreenId(`${definition.moduleName}/${TRACKER_SETTING_SCREEN_NAME}`);
  return id && isInFront(id) ? id : undefined;
}

/**
 * On the settings screen, shows the error and closes the screen. Elsewhere, shows it only if the customer is waiting
 * for a result.
 */
export function* handleFailure({ payload }: ReturnType<typeof aktivoCallFailure>) {
  const settings = yield* call(findSettings);
  if (!settings && !payload.isAnswer) return;
  yield* showErrorAlert(payload.errorCode);
  if (settings) yield* call(pop, settings);
}

/** Asks before a source is disconnected. Returns true if the customer agrees. */
export function* showChangeDeviceAlert({ title, content, no, yes }: AlertTexts) {
  return (yield* call(showAlert, title, content, [no, yes])) === 1;
}

/** Offers to open the phone's settings: the customer can change permissions there that the app can't. */
export function* showRedirectSettingAlert() {
  const texts = os() === "ios" ? selectors.getIOSRedirectSettingAlert : selectors.getAndroidRedirectSettingAlert;
  const { title, content, close, ok } = yield* select(texts);
  if ((yield* call(showAlert, title, content, [close, ok])) === 1) yield* call(openSettings);
}
