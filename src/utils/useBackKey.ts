import { useEffect, useEffectEvent } from "react";
import { onBack } from "@/platform/input/back";
import { useIsInFront } from "@/platform/navigation/screenId";

/**
 * While the component's screen is in front, the back button and VoiceOver's gesture for going back call `onPress`, and
 * do nothing else. Screens below others and in other tabs stay mounted, but must not react.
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
