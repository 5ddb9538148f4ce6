import { observer } from "mobx-react-lite";
import { useCallback, useMemo, useRef } from "react";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { useLatest } from "vornix/ui/elements/use-latest";
import { LongList, type LongListRef } from "vornix/widgets/scrollers/long-list";
import { NoneFits } from "../empty/none-fits";
import type { ListScrolling } from "../list/locations-list";
import { useScrollToActive } from "../list/use-scroll-to-active";
import { OutletLocationItem } from "../outlet/outlet-location-item";
import { type SelectionOptions, useSelectRestaurant } from "../use-select-restaurant";

interface PreferredLocationResultsProps extends SelectionOptions {
  /** The restaurants on the map. */
  restaurants: readonly ListedRestaurant[];
  /** Shows only restaurants that can be the guest's preferred one. */
  isFromPreferredLocation?: boolean;
  noFilteringByTogo?: boolean;
  fromHeader?: boolean;
  scrolling?: ListScrolling;
}

const keyOf = ({ restaurantNumber }: ListedRestaurant) => String(restaurantNumber);

/** The list from which the guest chooses a restaurant. */
export const PreferredLocationResults = observer(function PreferredLocationResults(
  props: PreferredLocationResultsProps,
) {
  const { restaurants, isFromPreferredLocation, scrolling } = props;
  const settings = useMenuList().orderSettingsModel;
  const rows = useMemo(
    () =>
      restaurants.filter(
        ({ features }) => !isFromPreferredLocation || features?.allowPreferredLocation,
      ),
    [restaurants, isFromPreferredLocation],
  );
  // The map may have pins without a row in the list.
  const active = restaurants[settings.activeLocationListIndex];
  const list = useRef<LongListRef>(null);
  useScrollToActive(list, active ? rows.indexOf(active) : -1, rows.length);
  const choose = useSelectRestaurant(props);
  const latest = useLatest(props);

  const drawRestaurant = useCallback(
    ({ item }: { item: ListedRestaurant }) => {
      const { fromHeader, fromWine, noFilteringByTogo } = latest.current;
      return (
        <OutletLocationItem
          active={item === active}
          count={latest.current.restaurants.indexOf(item) + 1}
          item={item}
          onRestaurantSelect={(_id, _number, restaurant) => choose(restaurant)}
          onTap={() => {
            settings.activeLocationListIndex = latest.current.restaurants.indexOf(item);
          }}
          fromHeader={fromHeader}
          fromWine={fromWine}
          noFilteringByTogo={noFilteringByTogo}
          isFormCreateAccountConfirmation={latest.current.isFormCreateAccountConfirmation}
          isFromPreferredLocation={latest.current.isFromPreferredLocation}
        />
      );
    },
    [active, choose, latest, settings],
  );
  return (
    <LongList
      ref={list}
      ListEmptyComponent={NoneFits}
      data={rows}
      keyExtractor={keyOf}
      renderItem={drawRestaurant}
      showsVerticalScrollIndicator={false}
      {...scrolling}
    />
  );
});
