import { useEffect } from "react";
import { Overlay } from "vornix/ui/overlay/overlay";
import type { AppStateReporter } from "./app-state-reporter";
import { NoNetwork } from "./no-network";

/**
 * Covers the app and all its sheets while the phone is offline. They stay mounted, so typed text is
 * kept.
 */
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
