import { useEffect, useEffectEvent } from "react";
import { onBack } from "@/platform/back";

/** Android's back key does this and nothing else while the component shows. */
export function useBackKey(onPress: () => void): void {
  const press = useEffectEvent(onPress);
  useEffect(
    () =>
      onBack(() => {
        press();
        return true;
      }),
    [],
  );
}
