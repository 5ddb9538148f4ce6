import { Text } from "vornix/ui/elements/text";

interface RestaurantNameProps {
  /** Whether the restaurant has a details page. */
  hasPage: boolean;
  children?: string;
}

export const RestaurantName = ({ hasPage, children }: RestaurantNameProps) => (
  <Text
    color={hasPage ? "locationListingItemHeadingInPage" : "themeGrey"}
    noOfLines={2}
    variant="locationListRestaurantName"
  >
    {children}
  </Text>
);

export const RestaurantAddress = ({ children }: { children?: string }) => (
  <Text
    // Overrides the width in some brands' themes.
    _web={{ width: "100%" }}
    color="locationSearchAddressColor"
    noOfLines={2}
    variant="locationListRestaurantDetails"
  >
    {children}
  </Text>
);
