import { storageKeys } from "vornix/core/persistence/storage-keys";
import { redirectEarly } from "../start/prefetch";
import { page, type Routes } from "./route";

const checkIn = (token: string) => `/wait-list/check-in?tkn=${encodeURIComponent(token)}`;
const isInLine = () => localStorage.getItem(`local:${storageKeys.WAITLIST_ID}`) !== null;

export const routes: Routes = {
  "/wait-list": page(
    "JoinWaitlist",
    async () => (await import("vornix/features/waitlist/web/join-waitlist")).JoinWaitlist,
    {
      title: "Join the Waitlist",
      header: { showJoinWaitListHeader: true },
      // Text messages link to this path with the visit's token.
      redirectTo: ({ query: { tkn } }) => tkn !== undefined && checkIn(tkn),
      prefetch: () =>
        redirectEarly(
          (hasRestaurant) => !hasRestaurant && !isInLine() && "/locations/location-search",
        ),
    },
  ),
  "/wait-list/confirmation": page(
    "JoinWaitlist",
    async () =>
      (await import("vornix/features/waitlist/web/join-waitlist-confirmation"))
        .JoinWaitlistConfirmation,
    { title: "Your Place in Line", header: { showJoinWaitListConfirmationHeader: true } },
  ),
  "/wait-list/edit-details": page(
    "JoinWaitlist",
    async () => (await import("vornix/features/waitlist/web/edit-waitlist")).EditWaitlist,
    { title: "Edit Your Place in Line", header: { showJoinWaitListHeader: true } },
  ),
  "/wait-list/check-in": page(
    "WaitListVisibility",
    async () =>
      (await import("vornix/features/waitlist/web/wait-list-visibility")).WaitListVisibility,
    {
      title: "Check In",
      header: { showWaitListVisibilityHeader: true },
      redirectTo: ({ query }) => !query.tkn && !query.visitId && "/wait-list",
      begin: ({ waitListVisibility }, { query: { tkn: token, ...visit } }) =>
        waitListVisibility?.tryAutoCheckin({ token, ...visit }),
    },
  ),
};
