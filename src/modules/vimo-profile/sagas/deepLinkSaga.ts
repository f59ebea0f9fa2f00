import { call, put, select, takeLatest } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { navigate } from "@/framework/navigation/navigationService";
import { screenRegistry } from "@/framework/registries";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { plainFailure } from "@/net/plainFailure";
import { whilePresent } from "@/src/utils/guarded";
import { openBehindPasscode } from "@/src/utils/openConfiguredLink";
import * as actions from "../actions/deepLinkActions";
import { definition } from "../definition";
import { getAuthRedirectDeeplink } from "../selectors";

const { moduleName } = definition;

function* openSettings({ payload }: ReturnType<typeof actions.deepLinkToSetting>) {
  const name = (yield* select(getIsUnlocked)) ? "profile" : "preLoginProfile";
  const screen = screenRegistry.getScreenByModuleScreen(moduleName, name)?.component;
  yield* call(navigate, payload.componentId, screen);
}

function* askPasscode({ payload }: ReturnType<typeof actions.deepLinkToDeleteAccount>) {
  // Nobody is there to be asked.
  if (!(yield* select(getIsUnlocked))) return;
  try {
    const key = String(deepLinkParse(payload.url).query.url);
    const template = yield* select(getAuthRedirectDeeplink, key);
    yield* openBehindPasscode(moduleName, template, payload);
    yield* put(actions.deepLinkToDeleteAccountAuthSuccess());
  } catch (error) {
    yield* put(actions.deepLinkToDeleteAccountAuthFailure(plainFailure(error)));
  }
}

export function* deepLinkSaga() {
  yield* takeLatest(actions.deepLinkToSetting, whilePresent(openSettings));
  yield* takeLatest(actions.deepLinkToDeleteAccount, whilePresent(askPasscode));
}
