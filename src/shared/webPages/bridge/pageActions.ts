// Handlers of all page requests that the bridge answers, by action.

import { dataActions } from "./dataActions";
import { cacheActions } from "./pageCache";
import { linkActions } from "./pageLinks";
import { isRecord, type PageAction, type PageActions, text, withPayload } from "./pageRequest";
import { phoneActions } from "./phoneActions";
import { topBarActions } from "./topBarActions";

const trackScreen: PageAction = ({ payload, host, bridge }) => {
  const path = text(payload.currScreenPath);
  bridge.pageIdHandlingForAndroid(path);
  host.trackScreen(text(payload.currScreen), text(payload.prevScreen), path);
};

const trackEvent: PageAction = ({ payload, host }) => {
  host.trackEvent(text(payload.event), isRecord(payload.params) ? payload.params : undefined);
};

const startAgain: PageAction = ({ host }) => {
  host.resetNavigation();
  host.cleanImagePickerCache();
};

const setHeight: PageAction = ({ message, setState }) => {
  if (typeof message.payload === "number") setState({ webViewHeight: message.payload });
};

/** Updates the page's id. Waits a moment, since the page reports its new address shortly before it opens it. */
const refreshPageId: PageAction = ({ message, bridge }) => {
  setTimeout(() => bridge.recordIfUrlChange({ url: text(message.url) }), 100);
};

const messages: PageActions = {
  // Sent by the app's own script, for screens that listen to it. The bridge has nothing to do.
  "@VIMO_JS/POP_STATE": () => undefined,
  "@VIMO_JS/SIGNOUT": ({ host, isTrusted }) => {
    if (isTrusted) host.onSignOut();
  },
  "@VIMO_JS/ENTER_FULL_SCREEN": ({ host, isTrusted }) => host.onChangeFullScreen(true, isTrusted),
  "@VIMO_JS/EXIT_FULL_SCREEN": ({ host }) => host.onChangeFullScreen(false),
  "@VIMO_JS/HIDE_BOTTOM_TABS": ({ host }) => host.onHideBottomTabs(),
  "@VIMO_JS/SHOW_BOTTOM_TABS": ({ host }) => host.onShowBottomTabs(),
  "@VIMO_JS/WEBVIEW_HEIGHT": setHeight,
  "@VIMO_JS/RESET_NAV": startAgain,
  "@VIMO_JS/FIREBASE_ANALYTICS_EVENT": withPayload(trackEvent),
  "@VIMO_JS/FIREBASE_ANALYTICS_SCREEN": withPayload(trackScreen),
  "@CUST/REFRESH_SPEECH_BUBBLE_PAGE_ID": refreshPageId,
  ...dataActions,
  ...topBarActions,
  ...linkActions,
  ...phoneActions,
  ...cacheActions,
};

export const pageActions: ReadonlyMap<string, PageAction> = new Map(Object.entries(messages));
