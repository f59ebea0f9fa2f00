// The testers' tools on the settings page, in the order in which they show.
import type { UnknownAction } from "@reduxjs/toolkit";
import { globalAppConfigs } from "@/framework/globalAppConfigs";
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { setIsRequestedOSNotification } from "@/framework/system/appActions";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { serializeError } from "@/net/serializeError";
import { buildSetting } from "@/platform/device/buildSettings";
import { copyText } from "@/platform/device/clipboard";
import { canOpenUrl, openUrl } from "@/platform/links/links";
import { type JovAlertButton, jovAlert } from "@/src/components/jovAlert";
import { evaluateIntercept } from "@/src/modules/qualtrics-analytics/actions/deepLinkActions";
import {
  getSfmcInbox,
  getSfmcInboxUnread,
  getSfmcRawMessages,
  getSfmcSdkState,
} from "@/src/modules/sfmc-push/selectors";
import { resetCustomerStateRequest, resetTncStateRequest } from "@/src/modules/vimo-tnc/actions/tncActions";
import { getTncState } from "@/src/modules/vimo-tnc/selectors";
import {
  REFRESH_MULE_RED_DOT_STATE_REQUEST,
  resetMuleCustState,
} from "@/src/shared/customer/actions/muleCustStateActions";
import { resetReadState } from "@/src/shared/customer/actions/readStateActions";
import { resetTncDisclaimerState } from "@/src/shared/customer/actions/tncDisclaimerStateActions";
import { getCustomerFirstEB, getReadState, getReadTncDisclaimerIds } from "@/src/shared/customer/selectors";
import { setLocalAuthMode } from "@/src/shared/identity/actions/authActions";
import { openTokenLink } from "@/src/shared/links/openSecretLink";
import { showTesterAlert, toSafeJson } from "@/src/shared/messages/showTesterAlert";
import { reloadPostLogin } from "./reloadPostLogin";
import { topUpLink } from "./topUpLink";

/**
 * One button of the section, optionally with a text field beside it. The tools are plain data, so
 * a new one only needs an entry in `testTools`.
 */
export interface TestTool {
  label: string;
  /** The hint of a text field beside the button. `press` receives what the tester has typed. */
  placeholder?: string;
  /**
   * Gets the state as an argument, whereas the `press` functions read the store themselves at the
   * moment of the press.
   */
  isShown?(state: RootState): boolean;
  /**
   * The result can be anything, such as a promise, an action or the `false` of a failed check.
   */
  press(typed: string): unknown;
}

/**
 * A function, because a state read once while the module loads would be out of date when a button
 * is pressed.
 */
const state = () => store.getState();
const dispatch = (action: UnknownAction) => store.dispatch(action);

// ---- texts ----

/** Shows alerts one after the other. */
function showAlerts([first, ...others]: readonly (readonly [title: string, message: string])[]): void {
  // Ends the chain. An empty list leaves `first` undefined.
  if (!first) return;
  // The button holds the remaining alerts. With three, "OK" on the first calls this function with
  // two, then with one, then with none.
  const next: JovAlertButton = { text: "OK", onPress: () => showAlerts(others) };
  // With `cancelable: false`, the alert can't be dismissed without its button. Otherwise the rest
  // of the chain would be lost.
  jovAlert(...first, [next], { cancelable: false }, false);
}

/**
 * Copies a value as JSON and shows the same text in an alert. For undefined, null or an empty
 * array, it leaves the clipboard alone and shows `titleOfNothing` without a message. Other empty
 * values, such as `{}`, count as something and are copied.
 */
function copy(value: unknown, title: string, titleOfNothing: string): void {
  const isNothing = value === undefined || value === null || (Array.isArray(value) && value.length === 0);
  // `toSafeJson` masks tokens, so "token=abc" in a link reaches the clipboard as "token=XXX".
  if (!isNothing) copyText(toSafeJson(value));
  showAlerts([isNothing ? [titleOfNothing, ""] : [title, toSafeJson(value)]]);
}

function showInbox(): void {
  // The inbox may be missing, so its count is read with `?.` below.
  const inbox = getSfmcInbox(state());
  showAlerts([
    ["SFMC inbox", toSafeJson(inbox)],
    ["SFMC inbox message count", toSafeJson(inbox?.messagesCount)],
    ["SFMC unread inbox", toSafeJson(getSfmcInboxUnread(state()))],
  ]);
}

// ---- links ----

const ownLink = (link: string) => `${globalAppConfigs().urlScheme}://${link}`;
const open = (host: string, query: object) => openUrl(deepLinkFormat({ host, query: { ...query } }));
/**
 * Read at each press, not while the module loads.
 */
const couponWallet = () => buildSetting("COUPON_WALLET_URL");

/**
 * Opens the address from the build settings and reports how it went. `showTesterAlert` takes the
 * message first and the title second, the other way round than `showAlerts`.
 */
async function openCouponWallet(): Promise<void> {
  try {
    // The `await` is needed: without it, a rejected promise would skip the `catch`, and "Success"
    // would show too early. Reading the setting inside the `try` means that an error there is
    // shown as well.
    await openUrl(couponWallet());
    showTesterAlert("", "Success");
  } catch (error) {
    showTesterAlert(toSafeJson(serializeError(error)), "Error");
  }
}

/**
 * The content of the sample pop-up. The "Open Modal" tool sends it as the query of a link, so it's
 * kept flat: texts, numbers and booleans, with one numbered key for each bullet.
 */
const ACTION_MODAL = {
  moduleName: "vimo-modal",
  screenName: "vimo-modal-action-modal",
  titleBoldText: "Access not activated",
  localImagePath: "/assets/images/insured_modal.png",
  subtitle: "You don’t have access to your policy yet. This may be because:",
  numberOfBullets: 2,
  bullet1: "1. Your policy owner hasn’t activated access; or",
  bullet2: "2. Your policy owner has activated access, but it is still processing.",
  blueButtonText: "REQUEST ACCESS",
  blueButtonGaText: "",
  blueButtonAction: "Test Blue",
  blueButtonIsCallJourneyEnd: true,
  whiteButtonText: "DON'T SHOW AGAIN",
  whiteButtonGaText: "",
  whiteButtonAction: "Test White",
  whiteButtonIsCallJourneyEnd: true,
  gaEnabled: true,
  gaScreenName: "",
};

// ---- the tools ----

const survey = (interceptName: string): TestTool => ({
  label: `Qualtrics - ${interceptName} Intercept`,
  // The same name goes into the label and the action, so "poc-notification" is the button
  // "Qualtrics - poc-notification Intercept".
  press: () => dispatch(evaluateIntercept({ interceptName })),
});

const sharing = (label: string, templateId: string): TestTool => ({
  label,
  // `templateId` alone selects what is shared. The label is only for the tester.
  press: () => open("vimo-common/shareTemplate", { templateId }),
});

/**
 * Clicks are recorded in two places, the read state and the red dots, and both are reset.
 * Resetting just one would leave the two out of step.
 */
function clearClicks(): void {
  dispatch(resetReadState());
  dispatch(resetMuleCustState(REFRESH_MULE_RED_DOT_STATE_REQUEST, "redDotState"));
}

/**
 * The tests find the buttons by these labels, letter for letter, so a changed label needs the same
 * change there. The `press` functions run only on a press, so loading this module dispatches and
 * opens nothing.
 */
export const testTools: readonly TestTool[] = [
  { label: "GET SMFC Content", press: showInbox },
  {
    label: "Copy SFMC Raw Message Log",
    // A missing log and an empty one both lead to "No SFMC Message".
    press: () => copy(getSfmcRawMessages(state()), "SFMC Log Copied To Clipboard Successfully", "No SFMC Message"),
  },
  {
    label: "Copy SFMC SDK State",
    // This falls back to the last text only if the state is missing or an empty array. An empty
    // object is copied as `{}`.
    press: () => copy(getSfmcSdkState(state()), "SFMC SDK State Copied To Clipboard Successfully", "No SFMC SDK State"),
  },
  { label: "Reload Post Login", press: reloadPostLogin },
  {
    label: "Reset Requested OS Notificartion State",
    press: () => dispatch(setIsRequestedOSNotification(false)),
  },
  { label: "Reset Requested OS BioAuth State", press: () => dispatch(setLocalAuthMode("")) },
  survey("poc-notification"),
  survey("poc-help-us-to-improve"),
  survey("poc-five-stars-feedback"),
  {
    label: "Can open Dr Go",
    // Only asks whether the phone could open the address, and shows the answer as the message. The
    // next tool really opens it.
    press: async () => showTesterAlert(toSafeJson(await canOpenUrl(couponWallet())), "Success"),
  },
  { label: "Open Dr Go", press: openCouponWallet },
  { label: "Get Current Feature Clicked State", press: () => showTesterAlert(toSafeJson(getReadState(state()))) },
  { label: "Clear Feature Clicked State", press: clearClicks },
  {
    label: "Get Current TNC Disclaimer State",
    press: () => showTesterAlert(toSafeJson(getReadTncDisclaimerIds(state()))),
  },
  { label: "Clear TNC Disclaimer State", press: () => dispatch(resetTncDisclaimerState()) },
  { label: "Get Current Registration TNC State", press: () => showTesterAlert(toSafeJson(getTncState(state()))) },
  { label: "Clear Registration TNC State", press: () => dispatch(resetTncStateRequest()) },
  {
    label: "Clear Vaccination TNC State",
    press: () => dispatch(resetCustomerStateRequest({ channel: "vimo", custKey: "SubmittedForm" })),
  },
  sharing("Share - Message", "insuredInvitation"),
  sharing("Share - Message + Url", "demoUrl"),
  sharing("Share - Message + Image", "demoImage"),
  sharing("Share Single Direct share WhatsApp - Message + Url", "shareSingleText"),
  { label: "Open Modal", press: () => open("vimo-modal/showModal", ACTION_MODAL) },
  { label: "Trigger Zestra Popup", press: () => open("vimo-my-privileges/meet-our-consultant", {}) },
  {
    label: "Go Top Up Journey First EB Account",
    // Hides the button unless a matching policy is found. In the tests, a policy with the entity
    // code "DOD" has the button, and one with "LHK" doesn't.
    isShown: (current) => getCustomerFirstEB(current) !== undefined,
    press: () => openTokenLink(topUpLink),
  },
  {
    label: "Open Webpage",
    placeholder: "Http link",
    // Looks only at the start of the text, in capitals or not. For "a.hk" the test gives false,
    // and nothing opens.
    press: (url) => /^http/i.test(url) && open("vimo-webview", { url }),
  },
  {
    label: "Open Deeplink",
    placeholder: "Deeplink without scheme",
    press: (link) => link && openUrl(ownLink(link)),
  },
  { label: "Run Linking Open", placeholder: "Linking.openURL", press: (url) => url && openUrl(url) },
];
