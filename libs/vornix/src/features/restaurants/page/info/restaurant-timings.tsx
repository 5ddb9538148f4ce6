import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import { Box } from "vornix/ui/elements/box";
import { HoursAndMore } from "../../search/card/hours/hours-and-more";

/** The hours of the coming week, day by day. */
export const RestaurantTimings = ({ restaurantInfo }: { restaurantInfo: RestaurantDetails }) => (
  <Box px={4} py={6}>
    <HoursAndMore
      key={restaurantInfo.restaurantNumber}
      isOnPage
      weeklyHours={restaurantInfo.restaurantHours}
    />
  </Box>
);
