import type { Visit } from "vornix/api/types/waitlist-types";

/** How far a party has come on its way to the table. */
export const WaitListUserStatus = {
  NotYetArrived: "NotYetArrived",
  Arrived: "Arrived",
  Notified: "Notified",
  Seated: "Seated",
  Completed: "Completed",
  Cancelled: "Cancelled",
} as const;
export type WaitListUserStatus = keyof typeof WaitListUserStatus;

/** What the phone remembers of the last visit that it has seen. */
export interface LocalVisitStatus {
  visitId: string;
  localStatus?: string;
  /** Its place in the line when the phone first saw it. */
  initialPosition?: number;
}

const { NotYetArrived, Arrived, Cancelled } = WaitListUserStatus;

/**
 * What the phone knows of a visit after an answer. The service may take a while to tell of a
 * check-in or a cancellation that it has confirmed already.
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
