// What happens when the customer comes back to the app.
import { call, delay, put, select } from "typed-redux-saga";
import { APP_INIT } from "@/framework/actionTypes";
import { appStart } from "@/framework/system/appActions";
import { isAndroidBackToExit } from "@/framework/system/moduleConfigSelectors";
import { getIsLogin } from "@/net/auth/authSelectors";
import { signOut } from "@/net/auth/tokenActions";
import { os } from "@/platform/os";
import * as secureStore from "@/platform/secureStore";
import { clearPersistedDataIfBundleSettingEnabled } from "./appInit";

/** In ms. By then a launch has begun, if there is one. */
const UNTIL_LAUNCH = 300;

export function* appBecomeForeground() {
  if (os() === "ios") {
    const wasSignedIn = yield* select(getIsLogin);
    if (!(yield* clearPersistedDataIfBundleSettingEnabled())) return;
    // Without the customer's data his screens have to go, too.
    yield* put(wasSignedIn ? signOut() : { type: APP_INIT });
    return;
  }
  // Who left with the back key comes back to a fresh app. Where the phone launches it anew, that is one already.
  yield* delay(UNTIL_LAUNCH);
  if (yield* select(isAndroidBackToExit)) yield* put(appStart());
}

/** The tracker's sign-in, which the phone keeps outside the saved state. */
export function* clearPersistData() {
  // Nobody could do anything about a failure.
  if (os() === "ios") yield* call(() => secureStore.remove("aktivoData").catch(() => undefined));
}
