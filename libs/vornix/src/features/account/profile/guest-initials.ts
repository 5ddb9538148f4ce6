import type { UserProfile } from "vornix/api/types/user-types";

type Name = Pick<UserProfile, "firstName" | "lastName">;

/** Returns "AB" for Ana Brook. A missing name adds nothing. */
export const guestInitials = (guest?: Name | null) =>
  [guest?.firstName, guest?.lastName]
    .map((name) => name?.trim().charAt(0).toUpperCase() ?? "")
    .join("");
