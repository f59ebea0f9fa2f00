// Page requests that change the top bar. A change lasts until the page or its screen makes another one.
import { mergeOptions } from "@/framework/navigation/navigationService";
import type { TopBarButton, TopBarOptions } from "@/framework/wrappers/topBarOptions";
import { getIcon } from "@/vimo-mobile-stylesheet/app/getIcon";
import { type PageAction, type PageActions, text } from "./pageRequest";

export const backButton = (): TopBarButton => ({
  id: "backBtn",
  icon: getIcon({ name: { iosName: "chevron-back", androidName: "arrow-back-ios" } }),
});
export const closeButton = (id = "closeBtn"): TopBarButton => ({ id, icon: getIcon({ name: "close" }) });

const change =
  (options: (request: Parameters<PageAction>[0]) => TopBarOptions): PageAction =>
  (request) =>
    mergeOptions(request.host, { topBar: options(request) });

const setTitle: PageAction = ({ payload, host }) => {
  const title = text(payload.title);
  if (!title) return;
  mergeOptions(host, { topBar: { title: { text: title } } });
  host.onTitleChanged(title);
};

const leaveJourney = change(({ host }) => ({
  leftButtons: [],
  rightButtons: [closeButton("rightBtn")],
  onPress: ({ buttonId }) => {
    if (buttonId === "rightBtn") host.resetNavigation();
  },
}));

export const topBarActions: PageActions = {
  "@VIMO_JS/SET_NAV_TITLE": setTitle,
  "@VIMO_JS/HIDE_TOPBAR": change(() => ({ visible: false })),
  "@VIMO_JS/HIDE_BACK_BUTTON": change(() => ({ leftButtons: [] })),
  "@VIMO_JS/SHOW_BACK_BUTTON": change(() => ({ leftButtons: [backButton()] })),
  "@VIMO_JS/HIDE_CLOSE_BUTTON": change(() => ({ rightButtons: [] })),
  "@VIMO_JS/SHOW_CLOSE_BUTTON": change(() => ({ rightButtons: [closeButton()] })),
  "@VIMO_JS/HIDE_SKIP_BUTTON": change(() => ({ rightButtons: [] })),
  "@VIMO_JS/SHOW_SKIP_BUTTON": change(({ host }) => ({
    rightButtons: [{ id: "skipBtn", text: host.language === "zh" ? "跳過" : "Skip" }],
  })),
  "@VIMO_JS/AIO_JOURNEY_ENDED": leaveJourney,
  "@CUST/SHOW_BACK_BUTTON": change(() => ({ leftButtons: [backButton()] })),
  "@CUST/HIDE_CLOSE_BUTTON": change(() => ({ rightButtons: [] })),
  "@CUST/CONTROL_TOPBAR_OVERLAY": change(({ message }) => ({ showOverlay: Boolean(message.show) })),
  "@CUST/CONTROL_TOPBAR_TRANSPARENT": change(({ message }) => ({
    visible: true,
    background: { visible: Boolean(message.show) },
    drawBehind: !message.show,
  })),
};
