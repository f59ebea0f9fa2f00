import { frontScreenId, isOpenScreen } from "./navigation";

/**
 * For work that takes a while and then opens something. Returns a function that returns true while the customer is
 * still on the same page. An overlay doesn't count as a page, nor does a pop-up that the press has closed: the page
 * behind them does.
 */
export function rememberPage(): () => boolean {
  let pageId = frontScreenId();
  // A button may start the work first, and close its pop-up after that.
  setTimeout(() => {
    if (!isOpenScreen(pageId)) pageId = frontScreenId();
  });
  return () => frontScreenId() === pageId;
}
