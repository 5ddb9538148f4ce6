import { type ReactNode, useCallback, useMemo } from "react";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { FlatList, type FlatListProps } from "vornix/ui/elements/flat-list";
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

export interface StateListProps extends Omit<FlatListProps<Row>, "data" | "renderItem"> {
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
export function StateList({ groups, drawHeading, drawRestaurant, ...list }: StateListProps) {
  const rows = useMemo(() => rowsOf(groups), [groups]);
  const drawRow = useCallback(
    ({ item }: { item: Row }) =>
      ("restaurant" in item ? drawRestaurant(item) : drawHeading(item.state)) as never,
    [drawHeading, drawRestaurant],
  );
  return (
    <FlatList
      keyboardShouldPersistTaps="handled"
      {...list}
      data={rows}
      keyExtractor={keyOf}
      renderItem={drawRow}
    />
  );
}
