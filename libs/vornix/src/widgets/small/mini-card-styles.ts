import type { StyleRecord } from "vornix/ui/style/style-types";

const actionText = { fontSize: 13, fontWeight: 400, letterSpacing: -0.3, mx: 4 };

/** The styles of `RestaurantDetailsMiniCard`. */
export const styles = {
  container: { bg: "white", justifyContent: "center", pt: 5 },
  headHStack: { alignItems: "center", justifyContent: "space-between", mb: 1, ml: 3 },
  subHeadHStack: { alignItems: "center" },
  locationPinStyles: { mr: 2 },
  location: { color: "secondary.300", fontSize: 14 },
  distance: { fontSize: 12, mr: 2 },
  markFavourite: { ml: 2, mr: 20 },
  restaurantDetails: {},
  restaurantDetailsData: {
    color: "restaurantDetailsDataText",
    fontSize: 12,
    fontWeight: 400,
    mb: 1,
  },
  restaurantsTimingHStack: { alignItems: "center", my: 2 },
  restaurantDetailsTiming: { color: "restaurantsTimingDetails", fontSize: 12, fontWeight: 300 },
  actionHStack: { mt: 2 },
  orderOnline: { bg: "secondary.300", justifyContent: "center", mr: 2, p: 0 },
  orderOnlineText: { ...actionText, color: "white", my: 3 },
  joinWaitlist: {
    bg: "white",
    borderStyle: "solid",
    borderWidth: 1,
    justifyContent: "center",
    ml: 2,
    p: 0,
  },
  joinWaitlistText: { ...actionText, color: "joinWaitlistColor", my: 2 },
  disableJoinWaitlist: { color: "disableJoinWaitlistColor" },
} satisfies Record<string, StyleRecord>;
