import type { Visit, VisitResponse } from "vornix/api/types/waitlist-types";
import { ordinalSuffixOf } from "vornix/foundation/dates";
import { WaitListUserStatus } from "./visit-status";

/** A party in the table of the waitlist. */
export interface WaitlistRow {
  position?: number;
  id: string;
  name?: string;
  partySize?: number;
  checkedIn: boolean;
  joinedBy?: string;
  /** True for the guest's own party. */
  user: boolean;
}

/** Returns the parties, sorted by their position. */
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

/** Returns the guest's place among the parties, counted from 1, or 0 if `rows` lacks the guest. */
export const placeOfGuest = (rows: WaitlistRow[] | undefined) =>
  (rows?.findIndex(({ user }) => user) ?? -1) + 1;

/** Returns the place as HTML, such as "3<sup>rd</sup>" or "next in line". Empty for 0. */
export function placeText(place: number) {
  if (place < 1) return "";
  return place === 1 ? "next in line" : `${place}<sup>${ordinalSuffixOf(place)}</sup>`;
}
