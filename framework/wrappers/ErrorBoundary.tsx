// Limits an exception during rendering to one part of the app.
import { Component, type ReactNode } from "react";
import { logger } from "../system/logger";

interface Props {
  /** The part's name in the log. */
  name: string;
  children: ReactNode;
  /** Renders a replacement. `retry` renders the failed part again. */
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
