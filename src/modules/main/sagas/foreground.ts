// What happens when the customer comes back to the app.
import { call, put, select } from "typed-redux-saga";
import { appStart } from "@/framework/system/appActions";
import { isAndroidBackToExit } from "@/framework/system/moduleConfigSelectors";
import { signOut } from "@/net/auth/tokenActions";
import { os } from "@/platform/device/os";
import { dismissQuestions } from "@/platform/dialogs/questions";
import { hasScreens } from "@/platform/navigation/navigation";
import { isResetAsked } from "../resetSwitch";

export function* appBecomeForeground() {
  if (os() === "ios") {
    if (yield* call(isResetAsked)) yield* put(signOut());
    return;
  }
  // Who left with the back key comes back to a fresh app, and at once: what has brought him, such as a link, would open
  // in the old one. Without screens the phone launches it anew, and that is one already.
  if (!hasScreens() || !(yield* select(isAndroidBackToExit))) return;
  dismissQuestions();
  yield* put(appStart({ useAppConfigFromState: true }));
}
