import { useEffect, useEffectEvent } from "react";
import { onBack } from "@/platform/input/back";
import { useIsInFront } from "@/platform/navigation/screenId";

/**
 * The back button, and VoiceOver's gesture for going back, call only `onPress` while the component's screen is in
 * front. Screens below others and in other tabs stay mounted, but must not react.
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
