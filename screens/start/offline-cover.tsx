import { useEffect } from "react";
import { Overlay } from "vornix/ui/overlay/overlay";
import type { AppStateReporter } from "./app-state-reporter";
import { NoNetwork } from "./no-network";

/** Covers the app while the phone is offline. The app stays mounted, so that typed text is kept. */
export function OfflineCover({ appState }: { appState: AppStateReporter }) {
  useEffect(() => {
    appState.pause("offline");
    return () => appState.resume("offline");
  }, [appState]);
  return (
    <Overlay isOpen layer="cover">
      <NoNetwork />
    </Overlay>
  );
}
