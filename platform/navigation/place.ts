import { currentTree, isOpenScreen } from "./navigation";
import { frontStack } from "./tree";

const pageInFront = (): string => frontStack(currentTree()).at(-1)?.id ?? "";

/**
 * For what takes a while and then opens something: tells whether the customer is still on the page where his press has
 * left him. That's never an overlay, nor a pop-up that the press has closed, but the page below.
 */
export function rememberPlace(): () => boolean {
  let place = pageInFront();
  // A button may begin the work first, and close its pop-up then.
  setTimeout(() => {
    if (!isOpenScreen(place)) place = pageInFront();
  });
  return () => pageInFront() === place;
}
