// Lets only one video or sound play at a time: a new one pauses the other.
import { useEffect, useEffectEvent } from "react";
import { onNavigationEvent } from "../navigation/navigation";
import { rememberPage } from "../navigation/rememberPage";

let pauseCurrent: (() => void) | undefined;

/**
 * Call this when something begins to play. It pauses what played before. `pause` is called when something else begins.
 * Returns a function to call at the end.
 */
export function startExclusivePlayback(pause: () => void): () => void {
  const last = pauseCurrent;
  pauseCurrent = pause;
  last?.();
  return () => {
    if (pauseCurrent === pause) pauseCurrent = undefined;
  };
}

/** For videos, which also pause when another screen covers theirs. */
export function useExclusivePlayback(isPlaying: boolean, pause: () => void): void {
  const onPause = useEffectEvent(pause);
  useEffect(() => {
    if (!isPlaying) return undefined;
    const stop = () => onPause();
    const isInView = rememberPage();
    const ends = [startExclusivePlayback(stop), onNavigationEvent("componentDidAppear", () => isInView() || stop())];
    return () => {
      for (const end of ends) end();
    };
  }, [isPlaying]);
}
