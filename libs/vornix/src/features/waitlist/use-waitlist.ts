import { useStore } from "vornix/core/use-store";
import type { JoinWaitlist } from "./join-waitlist";

/** Throws on a page without the waitlist's store. */
export function useWaitlist(): JoinWaitlist {
  const { joinWaitlist } = useStore();
  if (!joinWaitlist) throw new Error("This widget needs the waitlist's store");
  return joinWaitlist;
}
