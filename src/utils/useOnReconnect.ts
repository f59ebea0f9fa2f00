import { useEffect, useEffectEvent } from "react";
import { onNetwork } from "@/platform/http/network";

/** Calls `reload` each time the network is back. For content that failed to load. */
export function useOnReconnect(reload: () => unknown): void {
  const reloadNow = useEffectEvent(reload);
  useEffect(() => {
    let hadNetwork = true;
    return onNetwork(({ isConnected }) => {
      const isBack = isConnected && !hadNetwork;
      hadNetwork = isConnected;
      if (isBack) reloadNow();
    });
  }, []);
}
