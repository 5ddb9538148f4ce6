import type { WaitListVisibility } from "../../check-in/wait-list-visibility";

/** How analytics names a press on "Refresh", by what the guest looks at. */
export function refreshLabel({ route }: WaitListVisibility) {
  const line = route === "FULL_WAITLIST_VISIBILITY" ? "Full Waitlist" : "";
  const later = route === "GUEST_EXCEEDS_WAITLIST_POSITION_THRESHOLD" ? "Checkback Soon" : "";
  return `Refresh | ${line} ${later}`;
}
