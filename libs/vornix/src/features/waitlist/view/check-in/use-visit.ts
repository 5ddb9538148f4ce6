import { useStore } from "vornix/core/use-store";
import type { WaitListVisibility } from "../../check-in/wait-list-visibility";

/** The visit that a guest follows, for widgets that only show once its store stands. */
export function useVisit(): WaitListVisibility {
  const { waitListVisibility } = useStore();
  if (!waitListVisibility) throw new Error("This widget needs the store of the check-in");
  return waitListVisibility;
}
