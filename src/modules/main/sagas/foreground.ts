// Runs when the customer comes back to the app.
import { call, put, select } from "typed-redux-saga";
import { appStart } from "@/framework/system/appActions";
import { isAndroidBackToExit } from "@/framework/system/moduleConfigSelectors";
import { signOut } from "@/net/auth/tokenActions";
import { os } from "@/platform/device/os";
import { dismissQuestions } from "@/platform/dialogs/questions";
import { hasScreens } from "@/platform/navigation/navigation";
import { isResetRequested } from "../resetSwitch";

export function* appBecomeForeground() {
  if (os() === "ios") {
    if (yield* call(isResetRequested)) yield* put(signOut());
    return;
  }
  // Android: after the customer has left with the back key, the app starts again. That can't wait, because a link that
  // brought them back would open in the old screens. Without screens, the phone launches the app anyway.
  if (!hasScreens() || !(yield* select(isAndroidBackToExit))) return;
  dismissQuestions();
  yield* put(appStart({ useAppConfigFromState: true }));
}
