import { Text } from "vornix/ui/elements/text";

interface RestaurantNameProps {
  /** The restaurant has a page. */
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
    // Some brands' slots break it early, for wider cards than these.
    _web={{ width: "100%" }}
    color="locationSearchAddressColor"
    noOfLines={2}
    variant="locationListRestaurantDetails"
  >
    {children}
  </Text>
);
