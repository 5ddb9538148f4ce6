import { Children, Fragment, type ReactNode, useCallback, useMemo, useRef } from "react";
import type { ViewStyle } from "react-native";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import type { Color } from "vornix/ui/style/style-types";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { LongList, type LongListRef } from "vornix/widgets/scrollers/long-list";
import { ScrollToTop } from "vornix/widgets/scrollers/scroll-to-top";
import type { StateGroup } from "../../order-settings/state-groups";
import { BoxedCards, useIsBoxed } from "../card/boxed-cards";
import { NoneFits } from "../empty/none-fits";

interface Heading {
  key: string;
  state: string;
}

export interface ListedEntry {
  key: string;
  restaurant: ListedRestaurant;
  /** The restaurant's index in its state. */
  index: number;
  state: string;
  /** True if the list has several columns. */
  isBoxed: boolean;
}

interface Line {
  key: string;
  entries: readonly ListedEntry[];
}

type Row = Heading | Line;

interface StateListProps {
  bg?: Color;
  contentContainerStyle?: ViewStyle;
  groups: readonly StateGroup[];
  /** Memoise both functions: a new one renders all rows again. */
  drawHeading: (state: string) => ReactNode;
  drawRestaurant: (entry: ListedEntry) => ReactNode;
  /** Ends the list with a button to scroll up. */
  isPage?: boolean;
  /** Shows two restaurants per row in wide windows. */
  isPaired?: boolean;
}

function rowsOf(groups: readonly StateGroup[], columns: number): Row[] {
  return groups.flatMap(({ state, restaurants }) => {
    const entries = restaurants.map((restaurant, index) => ({
      key: `${state} ${restaurant.restaurantNumber}`,
      restaurant,
      index,
      state,
      isBoxed: columns > 1,
    }));
    const lines = entries
      .filter((_, index) => index % columns === 0)
      .map(({ key, index }) => ({ key, entries: entries.slice(index, index + columns) }));
    return [{ key: state, state }, ...lines];
  });
}

const keyOf = ({ key }: Row) => key;

const Pair = ({ children }: { children: ReactNode }) => (
  <HStack>
    {Children.map(children, (restaurant) => (
      <Box width="50%">{restaurant}</Box>
    ))}
  </HStack>
);

/** The restaurants grouped by state, in a virtualised list. */
export function StateList(props: StateListProps) {
  const { groups, drawHeading, drawRestaurant, bg, contentContainerStyle, isPage, isPaired } =
    props;
  const list = useRef<LongListRef>(null);
  const isNarrow = useIsNarrow();
  const isBoxed = useIsBoxed();
  const columns = (isPaired ? !isNarrow : isBoxed) ? 2 : 1;
  const Line = isPaired ? Pair : BoxedCards;
  const rows = useMemo(() => rowsOf(groups, columns), [groups, columns]);
  const drawRow = useCallback(
    ({ item }: { item: Row }) => {
      if ("state" in item) return drawHeading(item.state);
      if (columns === 1) return drawRestaurant(item.entries[0]);
      return (
        <Line>
          {item.entries.map((entry) => (
            <Fragment key={entry.key}>{drawRestaurant(entry)}</Fragment>
          ))}
        </Line>
      );
    },
    [columns, drawHeading, drawRestaurant, Line],
  );
  const scrollUp = () => void list.current?.scrollToOffset({ animated: true, offset: 0 });
  return (
    <Box bg={bg} flex={1}>
      <LongList
        ref={list}
        ListEmptyComponent={NoneFits}
        ListFooterComponent={
          isPage ? (
            <Box bg={{ md: "locationSearchScrollToTopBg" }}>
              <ScrollToTop isFromLocationSearch scrollToTopFunction={scrollUp} />
            </Box>
          ) : null
        }
        contentContainerStyle={contentContainerStyle}
        data={rows}
        keyExtractor={keyOf}
        renderItem={drawRow}
      />
    </Box>
  );
}
