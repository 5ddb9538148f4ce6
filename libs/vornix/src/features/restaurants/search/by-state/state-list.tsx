import { type ReactNode, useCallback, useMemo } from "react";
import type { ViewStyle } from "react-native";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { Box } from "vornix/ui/elements/box";
import type { Color } from "vornix/ui/style/style-types";
import { LongList } from "vornix/widgets/scrollers/long-list";
import type { StateGroup } from "../../order-settings/state-groups";

interface Heading {
  key: string;
  state: string;
}

export interface ListedEntry {
  key: string;
  restaurant: ListedRestaurant;
  /** Its place in its state, from 0. */
  index: number;
  state: string;
}

type Row = Heading | ListedEntry;

interface StateListProps {
  bg?: Color;
  contentContainerStyle?: ViewStyle;
  groups: readonly StateGroup[];
  /** Keep both functions between renders: rows are drawn again when one changes. */
  drawHeading: (state: string) => ReactNode;
  drawRestaurant: (entry: ListedEntry) => ReactNode;
}

const rowsOf = (groups: readonly StateGroup[]): Row[] =>
  groups.flatMap(({ state, restaurants }) => [
    { key: state, state },
    ...restaurants.map((restaurant, index) => ({
      key: `${state} ${restaurant.restaurantNumber}`,
      ...{ restaurant, index, state },
    })),
  ]);

const keyOf = ({ key }: Row) => key;

/** Restaurants under the names of their states; only what is near the screen is drawn. */
export function StateList(props: StateListProps) {
  const { groups, drawHeading, drawRestaurant, bg, contentContainerStyle } = props;
  const rows = useMemo(() => rowsOf(groups), [groups]);
  const drawRow = useCallback(
    ({ item }: { item: Row }) =>
      "restaurant" in item ? drawRestaurant(item) : drawHeading(item.state),
    [drawHeading, drawRestaurant],
  );
  return (
    <Box bg={bg} flex={1}>
      <LongList
        contentContainerStyle={contentContainerStyle}
        data={rows}
        keyExtractor={keyOf}
        renderItem={drawRow}
      />
    </Box>
  );
}
