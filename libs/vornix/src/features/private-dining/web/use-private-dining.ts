import { useStore } from "vornix/core/use-store";
import type { PrivateDining } from "./private-dining";

/** Private dinners, for widgets that only show once their store stands. */
export function usePrivateDining(): PrivateDining {
  const { privateDining } = useStore();
  if (!privateDining) throw new Error("This widget needs the store of private dining");
  return privateDining;
}
