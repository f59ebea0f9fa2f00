// Tracks waits between a press and the page that it opens. The customer sees a spinner and can cancel. A wait also ends
// when they leave the page.
import { onNavigationEvent } from "@/platform/navigation/navigation";
import { rememberPage } from "@/platform/navigation/rememberPage";
import { store } from "../store/storeIndex";
import { setIsAutoRedirecting } from "../system/systemActions";
import { getIsUnlocked } from "../system/systemSelectors";

interface Wait {
  /** Resolves when the customer leaves the page or cancels, or when the app is locked or unlocked. */
  left: Promise<void>;
  end(): void;
}

/** Functions that cancel the visible waits. */
const shown = new Set<() => void>();

const updateSpinner = () => store.dispatch(setIsAutoRedirecting(shown.size > 0));

export function startWait(): Wait {
  const isHere = rememberPage();
  const wasUnlocked = getIsUnlocked(store.getState());
  let leave = () => {};
  const left = new Promise<void>((resolve) => {
    // Resolves with a delay. If the work itself has opened the new page, it ends before that and isn't cancelled.
    leave = () => void setTimeout(resolve);
  });
  const ends = [
    onNavigationEvent("componentDidAppear", () => isHere() || leave()),
    store.subscribe(() => getIsUnlocked(store.getState()) === wasUnlocked || leave()),
  ];
  // Most links open at once, and a spinner would only flash.
  const start = setTimeout(() => {
    shown.add(leave);
    updateSpinner();
  });
  return {
    left,
    end() {
      clearTimeout(start);
      for (const end of ends) end();
      if (shown.delete(leave)) updateSpinner();
    },
  };
}

/** Called when the customer cancels. They stay on the page. */
export function cancelWaits(): void {
  for (const leave of shown) leave();
}
