import { Component, type ErrorInfo, type ReactNode } from "react";
import { useStore } from "vornix/core/use-store";
import { handle } from "vornix/foundation/handle";
import { CriticalModeFallback } from "./critical-mode-fallback";

interface ErrorBoundaryProps {
  children: ReactNode;
  onError?: (error: unknown, componentStack: string) => void;
}

/** Keeps a screen that fails from taking the app along. The guest goes on from a fresh start. */
export function ErrorBoundary(props: ErrorBoundaryProps) {
  const store = useStore();
  return <FailureCatcher {...props} recover={() => void handle(store.reloadApp())} />;
}

interface FailureCatcherProps extends ErrorBoundaryProps {
  recover: () => void;
}

export class FailureCatcher extends Component<FailureCatcherProps, { error: unknown }> {
  override state = { error: null as unknown };

  static getDerivedStateFromError(error: unknown) {
    return { error: error || new Error("A screen has failed") };
  }

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    // The console leads to the crash reporter.
    if (error instanceof Error) console.error(error);
    this.props.onError?.(error, componentStack ?? "");
  }

  private readonly resetError = () => {
    this.props.recover();
    this.setState({ error: null });
  };

  override render() {
    return (
      <CriticalModeFallback error={this.state.error} resetError={this.resetError}>
        {this.props.children}
      </CriticalModeFallback>
    );
  }
}
