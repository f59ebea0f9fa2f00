import { useEffect, useEffectEvent, useRef, useState } from "react";

/** In ms. So long after a touch a wheel rests, and has told what it has come to. */
const TURN_MS = 3000;
const PATIENCE_MS = 1000;

/**
 * An iPhone's wheel tells what is chosen only once it rests. Who confirms just after a touch of it waits for that, a
 * second at most.
 */
export function useWheelAnswer(chosen: unknown, onConfirm: () => void) {
  const touchedAt = useRef(Number.NEGATIVE_INFINITY);
  const [asked, setAsked] = useState<{ about: unknown }>();
  const patience = asked?.about === chosen ? PATIENCE_MS : 0;
  const end = useEffectEvent(() => {
    setAsked(undefined);
    onConfirm();
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer ends a turn
  useEffect(() => {
    touchedAt.current = Number.NEGATIVE_INFINITY;
  }, [chosen]);
  useEffect(() => {
    if (!asked) return;
    const timer = setTimeout(() => end(), patience);
    return () => clearTimeout(timer);
  }, [asked, patience]);

  const touch = () => {
    touchedAt.current = performance.now();
  };
  return {
    touches: { onTouchEnd: touch, onTouchCancel: touch },
    confirm() {
      if (performance.now() - touchedAt.current > TURN_MS) onConfirm();
      else setAsked((before) => before ?? { about: chosen });
    },
  };
}
