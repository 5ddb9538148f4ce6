import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import { Box } from "vornix/ui/elements/box";
import { Stack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { ListItem } from "./list-item";

interface StateSectionProps {
  stateName: string;
  locations: readonly RestaurantRecord[];
  /**
   * Called with the chosen restaurant. Without this callback, the buttons are invisible but keep
   * their space.
   */
  choose?: (restaurant: RestaurantRecord) => void;
}

/** A state's name and its restaurants. */
export const StateSection = ({ stateName, locations, choose }: StateSectionProps) => (
  <Box px={{ base: 5, md: 16 }} py={{ md: 4 }}>
    <Text aria-level={2} role="heading" variant="privateDiningFilterStateHeading">
      {stateName}
    </Text>
    <Stack direction={{ base: "column", md: "row" }} flexWrap={{ md: "wrap" }}>
      {locations.map((restaurant) => (
        <ListItem
          key={restaurant.restaurantNumber}
          item={restaurant}
          onPress={choose && (() => choose(restaurant))}
        />
      ))}
    </Stack>
  </Box>
);
