// What happens when the customer comes back to the app.
import { call, delay, put, select } from "typed-redux-saga";
import { appStart } from "@/framework/system/appActions";
import { isAndroidBackToExit } from "@/framework/system/moduleConfigSelectors";
import { signOut } from "@/net/auth/tokenActions";
import { os } from "@/platform/os";
import { isResetAsked } from "../resetSwitch";

/** In ms. By then a launch has begun, if there is one. */
const UNTIL_LAUNCH = 300;

export function* appBecomeForeground() {
  if (os() === "ios") {
    if (yield* call(isResetAsked)) yield* put(signOut());
    return;
  }
  // Who left with the back key comes back to a fresh app. Where the phone launches it anew, that is one already.
  yield* delay(UNTIL_LAUNCH);
  if (yield* select(isAndroidBackToExit)) yield* put(appStart());
}
