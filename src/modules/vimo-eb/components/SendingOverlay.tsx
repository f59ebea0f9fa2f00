import { useEffect } from "react";
import { onBack } from "@/platform/back";
import { LoadingOverlay } from "@/vimo-mobile-stylesheet/LoadingOverlay";

/** Takes all touches and the back key: who left now wouldn't learn whether the insurer has the claim. */
export function SendingOverlay() {
  useEffect(() => onBack(() => true), []);
  return <LoadingOverlay />;
}
