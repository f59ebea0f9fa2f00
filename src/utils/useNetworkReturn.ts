import { useEffect, useEffectEvent } from "react";
import { onNetwork } from "@/platform/http/network";

/** For what couldn't be had: asks again each time when the phone has a network again. */
export function useNetworkReturn(ask: () => unknown): void {
  const askAgain = useEffectEvent(ask);
  useEffect(() => {
    let hadNetwork = true;
    return onNetwork(({ isConnected }) => {
      const isBack = isConnected && !hadNetwork;
      hadNetwork = isConnected;
      if (isBack) askAgain();
    });
  }, []);
}
