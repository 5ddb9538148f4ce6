import { observer } from "mobx-react-lite";
import { type ReactNode, useCallback, useMemo } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { t } from "vornix/foundation/texts";
import { useLatest } from "vornix/ui/elements/use-latest";
import { RestaurantCard } from "../card/restaurant-card";
import { orderAt } from "../choose-restaurant";
import { OutletLocationItem } from "../outlet/outlet-location-item";
import { useRestaurantActions } from "../use-restaurant-actions";
import { type SelectionOptions, useSelectRestaurant } from "../use-select-restaurant";
import { joinIfOpen, openWineList } from "./card-actions";
import { shownGroups } from "./shown-groups";
import { StateHeading } from "./state-heading";
import { type ListedEntry, StateList } from "./state-list";

interface Wanted {
  /** Also shows restaurants without a details page. */
  isFromLocationSearchMobile?: boolean;
  /** Shows only restaurants that can be the guest's preferred one. */
  isFromPreferredLocation?: boolean;
  filterByReservation?: boolean;
}

export interface LocationByStateProps extends Wanted, SelectionOptions {
  /** Shows rows to select a restaurant instead of full cards. */
  displaySelectOnly?: boolean;
  /** True if the choice isn't for a to-go order. */
  noFilteringByTogo?: boolean;
  fromHeader?: boolean;
}

/** The scrolling list of restaurants by state. */
export const LocationByState = ({ displaySelectOnly, ...props }: LocationByStateProps) =>
  displaySelectOnly ? <Choices {...props} /> : <Cards {...props} />;

function useIsInSearch({ isFromLocationSearchMobile }: Wanted) {
  const { isFromLocationSearchPage } = useMenuList().orderSettingsModel;
  return isFromLocationSearchPage || Boolean(isFromLocationSearchMobile);
}

const Choices = observer(function Choices(props: LocationByStateProps) {
  const choose = useSelectRestaurant(props);
  const { showRestStatusFlag } = useMenuList().menuListModel;
  const isInSearch = useIsInSearch(props);
  const latest = useLatest(props);
  const draw = useCallback(
    ({ restaurant, index }: ListedEntry) => {
      const { fromHeader, fromWine, isFromPreferredLocation, noFilteringByTogo } = latest.current;
      return (
        <OutletLocationItem
          count={index + 1}
          item={restaurant}
          noFilteringByTogo={noFilteringByTogo || isInSearch || isFromPreferredLocation}
          onRestaurantSelect={(_id, _number, restaurant) => choose(restaurant)}
          statusFlagsShown={showRestStatusFlag}
          fromHeader={fromHeader}
          fromWine={fromWine}
          isFromPreferredLocation={isFromPreferredLocation}
        />
      );
    },
    [choose, isInSearch, latest, showRestStatusFlag],
  );
  return <Groups {...props} draw={draw} />;
});

const abroad = () => t("label.locationsearch.i18nlist", "International Locations");

function Cards(props: LocationByStateProps) {
  const { fromWine } = props;
  const actions = useRestaurantActions(joinIfOpen, fromWine ? openWineList : orderAt);
  const draw = useCallback(
    ({ restaurant, index, state, isBoxed }: ListedEntry) => (
      <RestaurantCard
        actions={actions}
        count={index + 1}
        fromWine={fromWine}
        isBoxed={isBoxed}
        isInternational={state === abroad()}
        restaurant={restaurant}
      />
    ),
    [actions, fromWine],
  );
  return <Groups {...props} draw={draw} />;
}

interface GroupsProps extends Wanted {
  draw: (entry: ListedEntry) => ReactNode;
}

const Groups = observer(function Groups({ draw, ...wanted }: GroupsProps) {
  const { menuListModel, orderSettingsModel } = useMenuList();
  const { restaurantsByState, selectedLocationState } = orderSettingsModel;
  const isInSearch = useIsInSearch(wanted);
  const isAlone = selectedLocationState !== "all";
  const { isFromPreferredLocation, filterByReservation } = wanted;
  const groups = useMemo(
    () =>
      shownGroups(restaurantsByState, { isInSearch, isFromPreferredLocation, filterByReservation }),
    [restaurantsByState, isInSearch, isFromPreferredLocation, filterByReservation],
  );
  const drawHeading = useCallback(
    (state: string) => <StateHeading state={state} isInSearch={isInSearch} isAlone={isAlone} />,
    [isInSearch, isAlone],
  );
  return (
    <StateList
      bg={menuListModel.showBgCoverImage ? "transparent" : "allLocationsLSPageBg"}
      drawHeading={drawHeading}
      drawRestaurant={draw}
      isPage={orderSettingsModel.isFromLocationSearchPage}
      groups={groups}
    />
  );
});
