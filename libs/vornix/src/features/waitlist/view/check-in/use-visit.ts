import { useStore } from "vornix/core/use-store";
import type { WaitListVisibility } from "../../check-in/wait-list-visibility";

/** Throws on a page without the check-in's store. */
export function useVisit(): WaitListVisibility {
  const { waitListVisibility } = useStore();
  if (!waitListVisibility) throw new Error("This widget needs the store of the check-in");
  return waitListVisibility;
}
