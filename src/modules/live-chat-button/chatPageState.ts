import { isRecord, text } from "@/src/shared/webPages/bridge/pageRequest";

/** The state that the chat page has reported. It's reset when the page closes, fails or loads again. */
export interface ChatPageState {
  /** True if the page handles back and close itself. */
  shouldAllowMiddleFrameToHandleBack: boolean;
  showBackBtn: boolean;
  navTitle: string;
  isBotConnectionReady: boolean;
}

export const initialPageState: ChatPageState = {
  shouldAllowMiddleFrameToHandleBack: false,
  showBackBtn: false,
  navTitle: "",
  isBotConnectionReady: false,
};

/** The fields that each of the page's messages changes. */
export const pageStateChanges = new Map<string, (payload: unknown) => Partial<ChatPageState>>([
  ["@VIMO_JS/SET_NAV_TITLE", (payload) => ({ navTitle: isRecord(payload) ? text(payload.title) : "" })],
  ["@CUST/WEB_VIEW_MIDDLE_FRAME_HANDLING_BACK_AND_CLOSE_APPLY", () => ({ shouldAllowMiddleFrameToHandleBack: true })],
  ["@CUST/WEB_VIEW_MIDDLE_FRAME_HANDLING_BACK_AND_CLOSE_REVERT", () => ({ shouldAllowMiddleFrameToHandleBack: false })],
  ["@CUST/SHOW_BACK_BUTTON", () => ({ showBackBtn: true })],
  ["@CUST/HIDE_BACK_BUTTON", () => ({ showBackBtn: false })],
  ["@CUST/BOT_CONNECTION_READY", (payload) => ({ isBotConnectionReady: payload === true })],
]);
