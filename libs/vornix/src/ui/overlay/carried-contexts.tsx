import { type Context, type ReactNode, use, useMemo } from "react";
import { OverlayHostContext } from "./overlay-context";

interface CarriedContextsProps {
  /** Provided somewhere beneath, such as the route of a screen. Must stay the same array. */
  contexts: readonly Context<never>[];
  /** Where screens cover one another, a hook that tells whether the caller's is in front. */
  useIsInFront?: () => boolean;
  children: ReactNode;
}

/** Whatever opens above the screens keeps these contexts from the place that opened it. */
export function CarriedContexts({ contexts, useIsInFront, children }: CarriedContextsProps) {
  const host = use(OverlayHostContext);
  const carrying = useMemo(() => {
    if (!host) return null;
    const carried = [...host.carried, ...contexts];
    return { ...host, carried, useIsInFront: useIsInFront ?? host.useIsInFront };
  }, [host, contexts, useIsInFront]);
  return <OverlayHostContext value={carrying}>{children}</OverlayHostContext>;
}
