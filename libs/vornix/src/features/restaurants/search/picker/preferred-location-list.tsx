import { useCallback } from "react";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { Box } from "vornix/ui/elements/box";
import { useLatest } from "vornix/ui/elements/use-latest";
import { useInsets } from "vornix/ui/overlay/use-insets";
import type { StateGroup } from "../../order-settings/state-groups";
import { StateList } from "../by-state/state-list";
import { ChoiceHeading } from "./choice-heading";
import { ListItem } from "./list-item";

export interface PreferredLocationListProps {
  sortedLocations: readonly StateGroup[];
  onSelectLocation: (restaurant: ListedRestaurant) => void;
  isFromEclub?: boolean;
}

const drawHeading = (state: string) => <ChoiceHeading state={state} />;

/** The picker's restaurants, grouped by state. */
export function PreferredLocationList(props: PreferredLocationListProps) {
  const { sortedLocations, isFromEclub } = props;
  const onSelect = useLatest(props.onSelectLocation);
  const drawRestaurant = useCallback(
    ({ restaurant }: { restaurant: ListedRestaurant }) => (
      <Box px={6}>
        <ListItem
          isFromEclub={isFromEclub}
          item={restaurant}
          onRestaurantSelect={(chosen) => onSelect.current(chosen)}
        />
      </Box>
    ),
    [isFromEclub, onSelect],
  );
  return (
    <StateList
      contentContainerStyle={{ paddingBottom: 24 + useInsets().bottom }}
      drawHeading={drawHeading}
      drawRestaurant={drawRestaurant}
      groups={sortedLocations}
      isPaired
    />
  );
}
