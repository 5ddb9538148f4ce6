import { useEffect } from "react";
import { Overlay } from "vornix/ui/overlay/overlay";
import type { AppStateReporter } from "./app-state-reporter";
import { NoNetwork } from "./no-network";

/** Lies over the app and all its sheets while the phone has no connection. What was typed stays. */
export function OfflineCover({ appState }: { appState: AppStateReporter }) {
  useEffect(() => {
    appState.leave("offline");
    return () => appState.comeBack("offline");
  }, [appState]);
  return (
    <Overlay isOpen layer="cover">
      <NoNetwork />
    </Overlay>
  );
}
