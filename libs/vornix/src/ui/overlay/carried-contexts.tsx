import { type Context, type ReactNode, use, useMemo } from "react";
import { OverlayHostContext } from "./overlay-context";

interface CarriedContextsProps {
  /** Provided somewhere beneath, such as the route of a screen. Must stay the same array. */
  contexts: readonly Context<never>[];
  children: ReactNode;
}

/** Whatever opens above the screens keeps these contexts from the place that opened it. */
export function CarriedContexts({ contexts, children }: CarriedContextsProps) {
  const host = use(OverlayHostContext);
  const carrying = useMemo(
    () => host && { ...host, carried: [...host.carried, ...contexts] },
    [host, contexts],
  );
  return <OverlayHostContext value={carrying}>{children}</OverlayHostContext>;
}
