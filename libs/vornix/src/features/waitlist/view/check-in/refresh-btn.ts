/*
 * Builds the label from the visit's route, so that refreshes from the two views can be told apart.
 */
import type { WaitListVisibility } from "../../check-in/wait-list-visibility";

/** Returns the refresh button's name for analytics. */
export function refreshLabel({ route }: WaitListVisibility) {
  const line = route === "FULL_WAITLIST_VISIBILITY" ? "Full Waitlist" : "";
  const later = route === "GUEST_EXCEEDS_WAITLIST_POSITION_THRESHOLD" ? "Checkback Soon" : "";
  // At most one part is filled, as the route can't equal both values.
  return `Refresh | ${line} ${later}`;
}
