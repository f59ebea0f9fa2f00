import { call, put, select, takeEvery } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { globalAppConfigs } from "@/framework/globalAppConfigs";
import { getLogger } from "@/framework/log/getLogger";
import { pop } from "@/framework/navigation/navigationService";
import { getLanguage } from "@/framework/system/getLanguage";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { t } from "@/framework/texts";
import { fillDeepLink } from "@/net/fillDeepLink";
import { configuredOrigin, isUntrusted } from "@/net/linkOrigins";
import { serializeError } from "@/net/serializeError";
import { fetchPermissions } from "@/src/shared/customer/actions/permissionActions";
import { openSensitiveDeeplink } from "@/src/shared/links/actions/deepLinkActions";
import { sendPostMessageToWebView } from "@/src/shared/webPages/actions/navAction";
import { linkHandler } from "@/src/utils/createLinkActions";
import { goToTab } from "@/src/utils/goToTab";
import { latest, whileUnlocked } from "@/src/utils/guarded";
import { openBehindPasscode, openConfiguredLink } from "@/src/utils/openConfiguredLink";
import * as actions from "../actions/deepLinkActions";
import { definition } from "../definition";
import { getAuthRedirectDeeplink, getInsuredAccessDeeplink, getRenewalUpdateDeeplink } from "../selectors";
import { showPrivacyAlertAndGoToChangeContact } from "../showPrivacyAlertAndGoToChangeContact";
import { followForceLogoutLink, forceNewSignIn, storeForceLogoutFlag } from "./forceLogout";

const { moduleName } = definition;
const logger = getLogger(moduleName);

type Request = actions.LinkRequest;

const readPolicy = (url: string): actions.PolicyQuery => {
  const { policy_number = "", info = "" } = deepLinkParse(url).query;
  return { policyNumber: String(policy_number), info: String(info) };
};

function* openTab() {
  yield* call(goToTab, moduleName);
}

function* askPasscode({ payload }: Request) {
  // Ignores the link while the app is locked: somebody else may be holding the phone.
  if (!(yield* select(getIsUnlocked))) return;
  try {
    const policy = readPolicy(payload.url);
    const template = yield* select(getAuthRedirectDeeplink, String(deepLinkParse(payload.url).query.url));
    const label = t("UI_USER_PROFILE_PASSCODE_ENTER_PASSCODE_TITLE");
    yield* openBehindPasscode(moduleName, template, payload, { ...policy, label });
    const link = fillDeepLink(template, yield* select(getLanguage), { ...policy });
    yield* put(actions.deepLinkToProfileAuthSuccess(policy, link));
  } catch (error) {
    yield* put(actions.deepLinkToProfileAuthFailure(serializeError(error)));
  }
}

function* remindOfPrivacy(action: Request) {
  logger.info(`deepLinkToChangeContact action ${JSON.stringify(action)}`);
  const link = `${globalAppConfigs().urlScheme}://${moduleName}/profile-auth?url=vimo-change-contact`;
  const language = yield* select(getLanguage);
  yield* call(showPrivacyAlertAndGoToChangeContact, link, language, action.payload.origin);
}

const openInsuredAccess = linkHandler(actions.insuredAccessLink, function* (link) {
  yield* openConfiguredLink(yield* select(getInsuredAccessDeeplink), link);
});

/**
 * Opens the page on which customers update their details. Doesn't use `openUrl`, which would queue the link until the
 * front screen takes it.
 */
function* openRenewalUpdate({ payload }: Request) {
  const { componentId, url, origin } = payload;
  try {
    const template = yield* select(getRenewalUpdateDeeplink);
    const link = fillDeepLink(template, yield* select(getLanguage), { ...readPolicy(url) });
    yield* put(openSensitiveDeeplink(componentId, link, configuredOrigin(url, origin)));
    yield* put(actions.deepLinkToRenewalUpdateSuccess(payload, deepLinkParse(url).query));
  } catch (error) {
    yield* put(actions.deepLinkToRenewalUpdateFailure(serializeError(error)));
  }
}

/**
 * Closes the page that has saved the changes, and informs the page behind it. `pop` comes first and isn't awaited,
 * because the message goes to the page in front.
 */
function* notifyPageBelow(action: Request) {
  const { componentId, url, origin } = action.payload;
  // An untrusted link could close any page, and claim that something was saved.
  if (isUntrusted(origin)) return;
  const { changeContactType } = deepLinkParse(url).query;
  logger.info(`deepLinkToRenewalSuccessCallback action ${JSON.stringify(action)}`);
  logger.info(`successful-callback-app: ${changeContactType}`);
  yield* call(() => void pop(componentId));
  yield* put(sendPostMessageToWebView({ type: "UPDATE_CIC_SUCCESS", payload: changeContactType }));
  // Updates the date of the last change on the My Profile tab.
  yield* put(fetchPermissions());
}

export function* deepLinkSaga() {
  yield* latest(actions.deepLinkToProfile, openTab);
  yield* latest(actions.deepLinkToProfileAuth, askPasscode);
  yield* latest(actions.deepLinkToChangeContact, remindOfPrivacy);
  yield* latest(actions.deepLinkToInsuredAccess, openInsuredAccess);
  yield* latest(actions.deepLinkToRenewalUpdate, openRenewalUpdate);
  yield* latest(actions.deepLinkToRenewalSuccessCallback, notifyPageBelow);
  yield* latest(actions.deepLinkToUpdateForceLogoutFlag, storeForceLogoutFlag);
  yield* latest(actions.deepLinkToCheckForceLogout, followForceLogoutLink);
  // Not `latest`, which would cancel the handler of an earlier link. The earlier dialog would stay open, but its button
  // wouldn't sign the customer out.
  yield* takeEvery(actions.deepLinkToReLoginDialog, whileUnlocked(forceNewSignIn));
}
