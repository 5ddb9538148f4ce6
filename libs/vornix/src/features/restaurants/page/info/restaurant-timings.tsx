import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import { Box } from "vornix/ui/elements/box";
import { HoursAndMore } from "../../search/card/hours/hours-and-more";

interface RestaurantTimingsProps {
  restaurantInfo?: RestaurantDetails | null;
}

/** The restaurant's hours, by day. */
export const RestaurantTimings = ({ restaurantInfo }: RestaurantTimingsProps) => (
  <Box px={4} py={6}>
    <HoursAndMore
      key={restaurantInfo?.restaurantNumber}
      isOnPage
      weeklyHours={restaurantInfo?.restaurantHours}
    />
  </Box>
);
