// Keeps a failure while drawing to the piece of the app in which it happens.
import { Component, type ReactNode } from "react";
import { logger } from "../system/logger";

interface Props {
  /** For the log. */
  name: string;
  children: ReactNode;
  /** Drawn in place of what failed. `retry` draws that afresh. */
  fallback?(retry: () => void): ReactNode;
  onFailure?(): void;
}

export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    logger.error(`${this.props.name} failed: ${error instanceof Error ? error.message : error}`);
    this.props.onFailure?.();
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return this.props.fallback?.(() => this.setState({ hasFailed: false }));
  }
}
