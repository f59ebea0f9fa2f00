import { frontScreenId, isOpenScreen } from "./navigation";

/**
 * For what takes a while and then opens something: tells whether the customer is still on the page where his press has
 * left him. That's never an overlay, nor a pop-up that the press has closed, but the page below.
 */
export function rememberPage(): () => boolean {
  let place = frontScreenId();
  // A button may begin the work first, and close its pop-up then.
  setTimeout(() => {
    if (!isOpenScreen(place)) place = frontScreenId();
  });
  return () => frontScreenId() === place;
}
