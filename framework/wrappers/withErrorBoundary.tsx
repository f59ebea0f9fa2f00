import { getComponentModuleName } from "../componentNames";
import { ErrorBoundary } from "./ErrorBoundary";
import { FailedScreen } from "./FailedScreen";
import { createWrapper } from "./wrapper";

/** Limits an exception to one screen, which the customer can then reload. */
export const withErrorBoundary = createWrapper("withErrorBoundary", (Screen) => (props) => (
  <ErrorBoundary
    name={getComponentModuleName(Screen) ?? "A screen"}
    fallback={(retry) => <FailedScreen onRetry={retry} />}
  >
    <Screen {...props} />
  </ErrorBoundary>
));
