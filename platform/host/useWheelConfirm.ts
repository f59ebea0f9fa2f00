import { useEffect, useEffectEvent, useRef, useState } from "react";

/** In ms. This long after the last touch, the wheel has stopped and reported its item. */
const TURN_MS = 3000;
const MAX_WAIT_MS = 1000;

/**
 * iOS: a wheel reports its item only when it stops. If the customer confirms while it turns, this waits for the report,
 * for a second at most.
 */
export function useWheelConfirm(chosen: unknown, onConfirm: () => void) {
  const touchedAt = useRef(Number.NEGATIVE_INFINITY);
  const [asked, setAsked] = useState<{ about: unknown }>();
  const wait = asked?.about === chosen ? MAX_WAIT_MS : 0;
  const end = useEffectEvent(() => {
    setAsked(undefined);
    onConfirm();
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new item means that the wheel has stopped
  useEffect(() => {
    touchedAt.current = Number.NEGATIVE_INFINITY;
  }, [chosen]);
  useEffect(() => {
    if (!asked) return;
    const timer = setTimeout(() => end(), wait);
    return () => clearTimeout(timer);
  }, [asked, wait]);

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
