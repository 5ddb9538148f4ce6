import type { Visit, VisitResponse } from "vornix/api/types/waitlist-types";
import { ordinalSuffixOf } from "vornix/foundation/dates";
import { WaitListUserStatus } from "./visit-status";

/** A party of the line, as another guest may see it. */
export interface WaitlistRow {
  position?: number;
  id: string;
  name?: string;
  partySize?: number;
  checkedIn: boolean;
  joinedBy?: string;
  /** The guest's own party. */
  user: boolean;
}

/** Nothing while no line is known. */
export function waitlistRows(
  waitlist: VisitResponse["waitlist"],
  own: Visit | null,
): WaitlistRow[] | undefined {
  const ownId = own?.guest?.guestID;
  return waitlist?.visits?.visit
    ?.map((visit) => {
      const isOwn = ownId !== undefined && visit.guest?.guestID === ownId;
      return {
        position: visit.placeInWaitlist,
        id: visit.id,
        name: isOwn ? "You" : visit.guest?.lastName?.replace(/./gsu, "*"),
        partySize: visit.partySize,
        checkedIn: isOwn || visit.status !== WaitListUserStatus.NotYetArrived,
        joinedBy: visit.kind,
        user: isOwn,
      };
    })
    .sort((one, other) => Number(one.position) - Number(other.position));
}

/** From 1 on; 0 when the guest isn't in the line. */
export const placeOfGuest = (rows: WaitlistRow[] | undefined) =>
  (rows?.findIndex(({ user }) => user) ?? -1) + 1;

/** HTML, with the ordinal's ending raised; empty without a place. */
export function placeText(place: number) {
  if (place < 1) return "";
  return place === 1 ? "next in line" : `${place}<sup>${ordinalSuffixOf(place)}</sup>`;
}
