import { WaitListUserStatus } from "./visit-status";

/** The views of the check-in screen. */
export const WaitListVisibityRoute = {
  AUTO_CHECKIN_INPROGRESS: "AUTO_CHECKIN_INPROGRESS",
  FULL_WAITLIST_VISIBILITY: "FULL_WAITLIST_VISIBILITY",
  AUTO_CHECKIN_ERROR: "AUTO_CHECKIN_ERROR",
  AUTO_CHECKIN_SUCCESS_WO_FWLV: "AUTO_CHECKIN_SUCCESS_WO_FWLV",
  GUEST_WAITLIST_COMPLETED: "GUEST_WAITLIST_COMPLETED",
  GUEST_ALREADY_SEATED: "GUEST_ALREADY_SEATED",
  GUEST_WAITLIST_CANCELLED: "GUEST_WAITLIST_CANCELLED",
  GUEST_NOTIFIED: "GUEST_NOTIFIED",
  GUEST_EXCEEDS_WAITLIST_POSITION_THRESHOLD: "GUEST_EXCEEDS_WAITLIST_POSITION_THRESHOLD",
  GET_WAITLIST_DETAILS_ERROR: "GET_WAITLIST_DETAILS_ERROR",
} as const;
export type WaitListVisibityRoute = keyof typeof WaitListVisibityRoute;

interface Line {
  didUserPositionExceedsThreshold: boolean;
  isFullWLVisibilityEnabled?: boolean;
}

/** Returns the view for a visit's status. An unknown status counts as not yet arrived. */
export function routeOf(status: string | undefined, line: Line): WaitListVisibityRoute {
  switch (status) {
    case WaitListUserStatus.Arrived:
      if (line.didUserPositionExceedsThreshold) return "GUEST_EXCEEDS_WAITLIST_POSITION_THRESHOLD";
      return line.isFullWLVisibilityEnabled
        ? "FULL_WAITLIST_VISIBILITY"
        : "AUTO_CHECKIN_SUCCESS_WO_FWLV";
    case WaitListUserStatus.Seated:
      return "GUEST_ALREADY_SEATED";
    case WaitListUserStatus.Completed:
      return "GUEST_WAITLIST_COMPLETED";
    case WaitListUserStatus.Cancelled:
      return "GUEST_WAITLIST_CANCELLED";
    case WaitListUserStatus.Notified:
      return "GUEST_NOTIFIED";
    default:
      return "AUTO_CHECKIN_INPROGRESS";
  }
}
