// For tests: starts the whole app with all features, signs a sample customer in, and opens the home screen.

import { store } from "@/framework/store/storeIndex";
import { beforeLoginRedirect, TARGET_LOGIN } from "@/framework/system/requests";
import { getRequestAccessTokenApiUrl } from "@/net/auth/loginConfigSelectors";
import { frontScreenId } from "@/platform/navigation/navigation";
import { launch, prepare, until } from "@/src/modules/main/testApp";
import { fetchAccessTokenRequest, localAuthPasscodeSuccess } from "@/src/shared/identity/actions/authActions";
import { connectSandbox } from "./connectSandbox";
import { newSignInCodes } from "./requestHelpers";

export async function enterApp(): Promise<void> {
  for (const name of ["warn", "error"] as const) jest.spyOn(console, name).mockImplementation(() => undefined);
  prepare();
  await connectSandbox();
  await launch();
  store.dispatch(beforeLoginRedirect({ componentId: frontScreenId(), target: TARGET_LOGIN }));
  await until("vimo-login/login");
  const [code, additionalAuthCodes] = newSignInCodes();
  const service = getRequestAccessTokenApiUrl(store.getState()) ?? "";
  store.dispatch(fetchAccessTokenRequest(service, { code, additionalAuthCodes }));
  await until("vimo-login/passcode");
  store.dispatch(localAuthPasscodeSuccess({ passcodeHash: "h", passcodeSalt: "s" }));
  await until("vimo-home-revamp/home");
  // Leaves time for the work that the home screen starts.
  await new Promise((resolve) => setTimeout(resolve, 1000));
}
