// For tests: the customer's steps from the first screen to the home screen.

import { store } from "@/framework/store/storeIndex";
import { appStart } from "@/framework/system/appActions";
import { beforeLoginRedirect, TARGET_LOGIN, TARGET_PASSCODE } from "@/framework/system/requests";
import { FETCH_ACCESS_TOKEN_SUCCESS } from "@/net/auth/tokenActions";
import { frontScreenId } from "@/platform/navigation/navigation";
import { until, untilSent } from "@/src/modules/main/testApp";
import { fetchAccessTokenRequest, localAuthPasscodeSuccess } from "@/src/shared/identity/actions/authActions";

export const HOME = "vimo-home-revamp/home";

export const soon = () => new Promise((resolve) => setTimeout(resolve, 50));

let codes = 0;

/** Simulates the sign-in up to the codes of the hosted page. */
export async function simulateHostedSignIn(loginId = "taiman.chan@example.com"): Promise<void> {
  store.dispatch(beforeLoginRedirect({ componentId: frontScreenId(), target: TARGET_LOGIN }));
  await until("vimo-login/login");
  codes += 1;
  const code = `${loginId}:${codes}`;
  store.dispatch(fetchAccessTokenRequest("", { code, additionalAuthCodes: { tivara: code, wellness: code } }));
}

export async function signIn(loginId?: string): Promise<void> {
  await simulateHostedSignIn(loginId);
  await untilSent(FETCH_ACCESS_TOKEN_SUCCESS);
}

export async function createPasscode(): Promise<void> {
  await until("vimo-login/passcode");
  store.dispatch(localAuthPasscodeSuccess({ passcodeHash: "00", passcodeSalt: "00" }));
}

export async function unlock(): Promise<void> {
  store.dispatch(beforeLoginRedirect({ componentId: frontScreenId(), target: TARGET_PASSCODE }));
  await until("vimo-login/passcode");
  store.dispatch(localAuthPasscodeSuccess());
}

export async function lock(): Promise<void> {
  store.dispatch(appStart({ useAppConfigFromState: true }));
  await until("system/beforeLogin");
}
