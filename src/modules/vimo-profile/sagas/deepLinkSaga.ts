import { call, put, select } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { navigate } from "@/framework/navigation/navigationService";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { serializeError } from "@/net/serializeError";
import { latest } from "@/src/utils/guarded";
import { openBehindPasscode } from "@/src/utils/openConfiguredLink";
import * as actions from "../actions/deepLinkActions";
import { definition } from "../definition";
import { preLoginSettingsScreen, settingsScreen } from "../screens/screens";
import { getAuthRedirectDeeplink } from "../selectors";

const { moduleName } = definition;

function* openSettings({ payload }: ReturnType<typeof actions.deepLinkToSetting>) {
  const screen = (yield* select(getIsUnlocked)) ? settingsScreen : preLoginSettingsScreen;
  yield* call(navigate, payload.componentId, screen);
}

function* askPasscode({ payload }: ReturnType<typeof actions.deepLinkToDeleteAccount>) {
  // The app is locked or nobody is signed in, so there is no customer to ask for the PIN.
  if (!(yield* select(getIsUnlocked))) return;
  try {
    const key = String(deepLinkParse(payload.url).query.url);
    const template = yield* select(getAuthRedirectDeeplink, key);
    yield* openBehindPasscode(moduleName, template, payload);
    yield* put(actions.deepLinkToDeleteAccountAuthSuccess());
  } catch (error) {
    yield* put(actions.deepLinkToDeleteAccountAuthFailure(serializeError(error)));
  }
}

export function* deepLinkSaga() {
  yield* latest(actions.deepLinkToSetting, openSettings);
  yield* latest(actions.deepLinkToDeleteAccount, askPasscode);
}
