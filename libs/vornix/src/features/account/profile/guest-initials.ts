import type { UserProfile } from "vornix/api/types/user-types";

type Name = Pick<UserProfile, "firstName" | "lastName">;

/** "AB" for Ana Brook; a name that is missing adds nothing. */
export const guestInitials = (guest?: Name | null) =>
  [guest?.firstName, guest?.lastName]
    .map((name) => name?.trim().charAt(0).toUpperCase() ?? "")
    .join("");
