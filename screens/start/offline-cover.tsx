import { useEffect } from "react";
import { Overlay } from "vornix/ui/overlay/overlay";
import { NoNetwork } from "./no-network";
import type { Presence } from "./presence";

/** Lies over the app and all its sheets while the phone has no connection. What was typed stays. */
export function OfflineCover({ presence }: { presence: Presence }) {
  useEffect(() => {
    presence.leave("offline");
    return () => presence.comeBack("offline");
  }, [presence]);
  return (
    <Overlay isOpen layer="cover">
      <NoNetwork />
    </Overlay>
  );
}
