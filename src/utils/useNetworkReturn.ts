import { useEffect, useEffectEvent } from "react";
import { onNetwork } from "@/platform/http/network";

/** Calls `ask` each time the network is back. For content that failed to load. */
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
