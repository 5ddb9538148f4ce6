import { useStore } from "vornix/core/use-store";
import type { JoinWaitlist } from "./join-waitlist";

/** The guest's place in line, for widgets that only show once its store stands. */
export function useWaitlist(): JoinWaitlist {
  const { joinWaitlist } = useStore();
  if (!joinWaitlist) throw new Error("This widget needs the waitlist's store");
  return joinWaitlist;
}
