import { Component, type ReactNode } from "react";
import { Logger } from "vornix/foundation/logger";

/**
 * An error boundary that renders nothing after an error. For content that a screen can do without.
 */
export class SilentErrorBoundary extends Component<
  { children: ReactNode },
  { hasFailed: boolean }
> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(failure: unknown) {
    Logger.log(failure);
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
