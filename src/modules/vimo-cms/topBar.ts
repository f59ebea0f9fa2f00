// Changes the top bar at a content page's request.
import type { TopBarOptions } from "@/framework/wrappers/topBarOptions";
import { isRecord } from "@/src/shared/webPages/bridge/pageRequest";
import { backButton, closeButton } from "@/src/shared/webPages/bridge/topBarActions";

export interface BarState {
  /** "normal", "drawBehind", "hidden" or "white". Any other value counts as "normal". */
  topBarMode: string;
  pageTitle: string;
  showTopBarLeftBtn: boolean;
  showTopBarRightBtn: boolean;
}

export const initialBar = (isHidden: boolean): BarState => ({
  topBarMode: isHidden ? "hidden" : "normal",
  pageTitle: "",
  showTopBarLeftBtn: true,
  showTopBarRightBtn: false,
});

/**
 * Returns the fields that the message changes, or undefined if it has no payload. A message without a mode also sets
 * the mode to "normal".
 */
export function readTopBarChange(payload: unknown): Partial<BarState> | undefined {
  if (!isRecord(payload)) return undefined;
  const { title, showBackBtn, showCloseBtn } = isRecord(payload.options) ? payload.options : {};
  return {
    topBarMode: String(payload.mode),
    ...(title !== undefined && { pageTitle: String(title ?? "") }),
    ...(showBackBtn !== undefined && { showTopBarLeftBtn: Boolean(showBackBtn) }),
    ...(showCloseBtn !== undefined && { showTopBarRightBtn: Boolean(showCloseBtn) }),
  };
}

/** A white bar is empty, since the page shows its own title below it. */
export function barOptions({ topBarMode, pageTitle, showTopBarLeftBtn, showTopBarRightBtn }: BarState): TopBarOptions {
  const isWhite = topBarMode === "white";
  return {
    visible: topBarMode !== "hidden",
    drawBehind: topBarMode === "drawBehind",
    safeAreaOnly: isWhite,
    background: { color: isWhite ? "white" : "" },
    title: { text: isWhite ? "" : pageTitle },
    leftButtons: showTopBarLeftBtn && !isWhite ? [backButton()] : [],
    rightButtons: showTopBarRightBtn && !isWhite ? [closeButton()] : [],
  };
}

const KEYS = ["topBarMode", "pageTitle", "showTopBarLeftBtn", "showTopBarRightBtn"] as const;

export const isSameBar = (one: BarState, other: BarState): boolean => KEYS.every((key) => one[key] === other[key]);
