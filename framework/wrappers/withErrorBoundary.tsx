import { getComponentModuleName } from "../componentNames";
import { ErrorBoundary } from "./ErrorBoundary";
import { FailedScreen } from "./FailedScreen";
import { createWrapper } from "./wrapper";

/** A screen that fails takes no other with it, and can be tried again. */
export const withErrorBoundary = createWrapper("withErrorBoundary", (Screen) => (props) => (
  <ErrorBoundary
    name={getComponentModuleName(Screen) ?? "A screen"}
    fallback={(retry) => <FailedScreen onRetry={retry} />}
  >
    <Screen {...props} />
  </ErrorBoundary>
));
