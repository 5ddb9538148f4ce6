import { useStore } from "vornix/core/use-store";
import type { PrivateDining } from "./private-dining";

/** Returns the store for private dining. Throws an error on pages without it. */
export function usePrivateDining(): PrivateDining {
  const { privateDining } = useStore();
  if (!privateDining) throw new Error("This widget needs the store of private dining");
  return privateDining;
}
