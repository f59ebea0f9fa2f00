import { dismissOverlay } from "@/platform/navigation/navigation";
import { ErrorBoundary } from "./ErrorBoundary";
import { createWrapper } from "./wrapper";

/** An overlay that fails closes, or it would go on taking all touches. */
export const withOverlayBoundary = createWrapper("withOverlayBoundary", (Overlay) => (props) => (
  <ErrorBoundary name={`The overlay ${props.componentId}`} onFailure={() => dismissOverlay(props.componentId)}>
    <Overlay {...props} />
  </ErrorBoundary>
));
