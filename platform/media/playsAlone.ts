// Films and sounds play one at a time: the later one silences the other.
import { useEffect, useEffectEvent } from "react";
import { on } from "../navigation/navigation";
import { rememberPage } from "../navigation/rememberPage";

let silence: (() => void) | undefined;

/** Something begins to play. `pause` is called when something else does. Gives what to call when it has ended. */
export function beginAlone(pause: () => void): () => void {
  const last = silence;
  silence = pause;
  last?.();
  return () => {
    if (silence === pause) silence = undefined;
  };
}

/** For films, which also pause when their screen goes out of view. */
export function usePlaysAlone(isPlaying: boolean, pause: () => void): void {
  const onPause = useEffectEvent(pause);
  useEffect(() => {
    if (!isPlaying) return undefined;
    const stop = () => onPause();
    const isInView = rememberPage();
    const ends = [beginAlone(stop), on("componentDidAppear", () => isInView() || stop())];
    return () => {
      for (const end of ends) end();
    };
  }, [isPlaying]);
}
