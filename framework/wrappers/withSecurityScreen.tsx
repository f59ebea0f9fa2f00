import { type ReactNode, useSyncExternalStore } from "react";
import { appState, onAppState } from "@/platform/device/appState";
import { enableSecurityScreen } from "../system/securityScreen";
import { SecurityScreen } from "./SecurityScreen";
import { createWrapper } from "./wrapper";

/**
 * Returns true if the app must be covered, which is only necessary in the background. While it's "inactive",
 * `protectSnapshots` blurs it.
 */
const isExposed = () => enableSecurityScreen && appState() === "background";

/** A separate component, so that covering the app doesn't render it again. */
function Cover({ children }: { children: ReactNode }) {
  return <SecurityScreen showSecurityScreen={useSyncExternalStore(onAppState, isExposed)}>{children}</SecurityScreen>;
}

/** Covers the app while it's in the background, if `enableSecurityScreen` is set. */
export const withSecurityScreen = createWrapper("withSecurityScreen", (App) => (props) => (
  <Cover>
    <App {...props} />
  </Cover>
));
