import { type Context, type ReactNode, use, useMemo } from "react";
import { OverlayHostContext } from "./overlay-context";

interface CarriedContextsProps {
  /** Contexts to pass on, such as a screen's route. Must always be the same array. */
  contexts: readonly Context<never>[];
  /**
   * A hook that returns whether the caller's screen is in front. Needed if screens can cover one
   * another.
   */
  useIsInFront?: () => boolean;
  children: ReactNode;
}

/** Passes contexts on to the overlays that are opened inside. */
export function CarriedContexts({ contexts, useIsInFront, children }: CarriedContextsProps) {
  const host = use(OverlayHostContext);
  const carrying = useMemo(() => {
    if (!host) return null;
    const carried = [...host.carried, ...contexts];
    return { ...host, carried, useIsInFront: useIsInFront ?? host.useIsInFront };
  }, [host, contexts, useIsInFront]);
  return <OverlayHostContext value={carrying}>{children}</OverlayHostContext>;
}
