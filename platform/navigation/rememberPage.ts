import { frontScreenId, isOpenScreen } from "./navigation";

/**
 * For work that takes a while and then opens something. Returns a function that returns true while the customer is
 * still on the same page. If the press was on an overlay, or on a pop-up that it has closed, this is the page behind
 * it.
 */
export function rememberPage(): () => boolean {
  let pageId = frontScreenId();
  // A button may start the work first, and close its pop-up after that.
  setTimeout(() => {
    if (!isOpenScreen(pageId)) pageId = frontScreenId();
  });
  return () => frontScreenId() === pageId;
}
