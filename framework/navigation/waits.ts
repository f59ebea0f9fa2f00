// What a customer has begun, takes a while and then opens something. It may as long as he is still where his press has
// left him. Meanwhile he sees that something is under way, and can give it up.
import { on } from "@/platform/navigation/navigation";
import { rememberPage } from "@/platform/navigation/rememberPage";
import { store } from "../store/storeIndex";
import { setIsAutoRedirecting } from "../system/systemActions";
import { getIsUnlocked } from "../system/systemSelectors";

interface Wait {
  /** Resolves when the customer has gone on, has locked the app, or doesn't want to wait any longer. */
  left: Promise<void>;
  end(): void;
}

/** Each gives up a wait that shows. */
const shown = new Set<() => void>();

const drawSign = () => store.dispatch(setIsAutoRedirecting(shown.size > 0));

export function startWait(): Wait {
  const isHere = rememberPage();
  const wasUnlocked = getIsUnlocked(store.getState());
  let leave = () => {};
  const left = new Promise<void>((resolve) => {
    // What has opened a page by itself has an end of its own, and comes to it first.
    leave = () => void setTimeout(resolve);
  });
  const ends = [
    on("componentDidAppear", () => isHere() || leave()),
    store.subscribe(() => getIsUnlocked(store.getState()) === wasUnlocked || leave()),
  ];
  // Most links lead on at once, and the sign would only flash.
  const start = setTimeout(() => {
    shown.add(leave);
    drawSign();
  });
  return {
    left,
    end() {
      clearTimeout(start);
      for (const end of ends) end();
      if (shown.delete(leave)) drawSign();
    },
  };
}

/** The customer gives up what he waits for, and stays where he is. */
export function cancelWaits(): void {
  for (const leave of shown) leave();
}
