import { dismissOverlay } from "@/platform/navigation/navigation";
import { ErrorBoundary } from "./ErrorBoundary";
import { createWrapper } from "./wrapper";

/** Closes an overlay that throws. Otherwise, it would block all touches. */
export const withOverlayBoundary = createWrapper("withOverlayBoundary", (Overlay) => (props) => (
  <ErrorBoundary name={`The overlay ${props.componentId}`} onFailure={() => dismissOverlay(props.componentId)}>
    <Overlay {...props} />
  </ErrorBoundary>
));
