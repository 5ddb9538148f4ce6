import { BusyIndicator } from "./busy-indicator";
import { CriticalModeFallback } from "./critical-mode-fallback";
import { ScreenStatusBar } from "./screen-status-bar";

interface AppErrorProps {
  error: unknown;
  onResetError: () => void;
}

/** Shown if the app couldn't load, with a button to try again. */
export const AppError = ({ error, onResetError }: AppErrorProps) => (
  <>
    <ScreenStatusBar screen="AppError" />
    <CriticalModeFallback error={error} resetError={onResetError} />
    <BusyIndicator />
  </>
);
