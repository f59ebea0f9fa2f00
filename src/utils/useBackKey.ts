import { useEffect, useEffectEvent } from "react";
import { onBack } from "@/platform/input/back";
import { useIsInFront } from "@/platform/navigation/screenId";

/**
 * Android's back key does this and nothing else, while the component's screen is in front. Below others, and in a tab
 * out of view, screens are still there, and would take the key from what the customer sees.
 */
export function useBackKey(onPress: () => void, isOn = true): void {
  const press = useEffectEvent(onPress);
  const isListening = useIsInFront() && isOn;
  useEffect(() => {
    if (!isListening) return undefined;
    return onBack(() => {
      press();
      return true;
    });
  }, [isListening]);
}
