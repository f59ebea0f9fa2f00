import { type ReactNode, useSyncExternalStore } from "react";
import { appState, onAppState } from "@/platform/device/appState";
import { enableSecurityScreen } from "../system/securityScreen";
import { SecurityScreen } from "./SecurityScreen";
import { createWrapper } from "./wrapper";

/** While it's only "inactive", the phone itself blurs what the customer may be asked about. */
const isExposed = () => enableSecurityScreen && appState() === "background";

/** A component of its own, so that covering the app doesn't draw it again. */
function Cover({ children }: { children: ReactNode }) {
  return <SecurityScreen showSecurityScreen={useSyncExternalStore(onAppState, isExposed)}>{children}</SecurityScreen>;
}

/** Covers the whole app while it's in the background, where the customer's phone asks for it. */
export const withSecurityScreen = createWrapper("withSecurityScreen", (App) => (props) => (
  <Cover>
    <App {...props} />
  </Cover>
));
