import { useStore } from "vornix/core/use-store";
import type { JoinWaitlist } from "./join-waitlist";

/** Returns the waitlist's store. Throws on a page without that store. */
export function useWaitlist(): JoinWaitlist {
  const { joinWaitlist } = useStore();
  if (!joinWaitlist) throw new Error("This widget needs the waitlist's store");
  return joinWaitlist;
}
