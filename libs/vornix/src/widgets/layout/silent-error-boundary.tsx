import { Component, type ReactNode } from "react";
import { Logger } from "vornix/foundation/logger";

/** Around what a screen can do without: should it fail, the rest of the screen stays. */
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
