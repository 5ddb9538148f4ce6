/*
 * Describes the visitor to analytics. The login flag alone decides status, type and source, so a
 * profile can be present while the visitor still counts as a guest.
 */
import type { UserProfile } from "vornix/api/types/user-types";

interface Visit {
  isLoggedIn: boolean;
  sessionID?: string | null;
}

export const userRecord = (profile: UserProfile | undefined, { isLoggedIn, sessionID }: Visit) => ({
  profile: {
    profileInfo: {
      profileID: profile?.userId,
      loginStatus: isLoggedIn ? "logged-in" : "logged-out",
      preferredLocation: profile?.preferredRestaurantList?.atgRestaurantId,
      preferredRestaurantNumber: profile?.preferredRestaurantList?.restaurantNumber,
      profileType: isLoggedIn ? "standard" : "guest",
      profileSource: isLoggedIn ? "native" : "non-native",
      sessionID,
    },
  },
});
