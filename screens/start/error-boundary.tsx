import { Component, type ErrorInfo, type ReactNode } from "react";
import { useStore } from "vornix/core/use-store";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { CriticalModeFallback } from "./critical-mode-fallback";

interface ErrorBoundaryProps {
  children: ReactNode;
  onError?: (error: unknown, componentStack: string) => void;
}

/**
 * Replaces its children after an error, and offers to reload the app. Also replaces them in critical
 * mode.
 */
export function ErrorBoundary({ children, onError }: ErrorBoundaryProps) {
  const store = useStore();
  return (
    <AppErrorBoundary onError={onError} recover={() => void ignoreFailure(store.reloadApp())}>
      <CriticalModeFallback>{children}</CriticalModeFallback>
    </AppErrorBoundary>
  );
}

interface AppErrorBoundaryProps extends ErrorBoundaryProps {
  recover: () => void;
}

export class AppErrorBoundary extends Component<AppErrorBoundaryProps, { error: unknown }> {
  override state = { error: null as unknown };

  static getDerivedStateFromError(error: unknown) {
    return { error: error || new Error("A screen has failed") };
  }

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    // console.error() reports to the crash reporter.
    if (error instanceof Error) console.error(error);
    this.props.onError?.(error, componentStack ?? "");
  }

  private readonly resetError = () => {
    this.props.recover();
    this.setState({ error: null });
  };

  override render() {
    const { error } = this.state;
    if (!error) return this.props.children;
    return <CriticalModeFallback error={error} resetError={this.resetError} />;
  }
}
