import { useEffect, useEffectEvent } from "react";
import { onBack } from "@/platform/back";

/** Android's back key does this and nothing else while the component is there. A tab is there also out of view. */
export function useBackKey(onPress: () => void, isInView = true): void {
  const press = useEffectEvent(onPress);
  useEffect(() => {
    if (!isInView) return undefined;
    return onBack(() => {
      press();
      return true;
    });
  }, [isInView]);
}
