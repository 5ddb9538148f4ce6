import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { Slots } from "../slots";

const addressLine = {
  fontSize: { base: "xs", md: "sm" },
  fontWeight: 300,
  lineHeight: 16,
} satisfies StyleRecord;

export const locationsTexts = {
  allLocationsLengthText: { color: "themeGrey", fontSize: 16, fontWeight: 300 },
  allLocationsSelectHeading: { fontSize: 20, fontWeight: 600 },
  allLocationsSelectText: { color: "role.text", fontSize: 18, fontWeight: 500 },
  allLocationsText: ({ isLocationSearchPage }: SlotProps) => ({
    color: isLocationSearchPage ? "role.text" : "role.heading",
    fontSize: 20,
    fontWeight: 600,
  }),
  btnText: { color: "secondary.300", fontWeight: 400 },
  headerText: { color: "secondary.300" },
  locationListItemButtonText: { fontWeight: 500, lineHeight: 5 },
  locationListRestaurantDetails: addressLine,
  locationListRestaurantName: {
    fontSize: { base: 16, md: 18 },
    fontWeight: 500,
    lineHeight: 5,
    textAlign: "left",
  },
  locationListResturantAddressSecondLine: { ...addressLine, mb: 0.5, mt: 1 },
  locationSearch_search_current_location_text: {
    color: "searchCurrentLocation",
    fontSize: "sm",
    lineHeight: 4,
  },
  locationSearchHeading: {
    color: "locationSearchTitle",
    fontFamily: "heading",
    fontSize: 20,
    fontWeight: 600,
  },
  locationSearchYouAreHereText: { color: "secondary.300", fontSize: 14, fontWeight: 400 },
  locationText: { color: "secondary.300", fontSize: 14, textDecoration: "underline" },
  locationTitleHeader: {
    color: "preferredLocationHeaderTextColor",
    fontFamily: "headingSecondary",
    fontSize: 20,
    fontWeight: 400,
    textTransform: "uppercase",
  },
  phoneNumberText: { fontSize: "xs", fontWeight: 300 },
  recentLocationsText: { fontSize: { base: 17, md: 20 }, fontWeight: 500, lineHeight: 5 },
  savedLocationSearchEntryText: { color: "secondary.300", fontSize: 14, lineHeight: 4, pl: 4 },
  searchThisAreaText: { fontSize: 14, lineHeight: 4 },
} satisfies Slots;
