import type { Visit } from "vornix/api/types/waitlist-types";

/** The statuses of a visit, as the service names them. */
export const WaitListUserStatus = {
  NotYetArrived: "NotYetArrived",
  Arrived: "Arrived",
  Notified: "Notified",
  Seated: "Seated",
  Completed: "Completed",
  Cancelled: "Cancelled",
} as const;
export type WaitListUserStatus = keyof typeof WaitListUserStatus;

/** The stored status of the visit that was loaded last. */
export interface LocalVisitStatus {
  visitId: string;
  localStatus?: string;
  /** The place in the line when this record was created. */
  initialPosition?: number;
}

const { NotYetArrived, Arrived, Cancelled } = WaitListUserStatus;

/**
 * Returns the status to store after a response. A confirmed check-in or cancellation stays while
 * the service still sends the old status.
 */
export function followStatus(
  known: LocalVisitStatus | null | undefined,
  visitId: string,
  { status, placeInWaitlist }: Visit,
): LocalVisitStatus {
  if (!known || known.visitId !== visitId) {
    return { visitId, localStatus: status, initialPosition: placeInWaitlist };
  }
  const lagsBehind =
    (status === NotYetArrived && known.localStatus === Arrived) ||
    ((status === NotYetArrived || status === Arrived) && known.localStatus === Cancelled);
  return lagsBehind ? known : { ...known, localStatus: status };
}
