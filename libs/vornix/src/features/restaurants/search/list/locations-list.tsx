import { observer } from "mobx-react-lite";
import { useCallback, useRef } from "react";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { useRefreshWhenSeen } from "vornix/widgets/hooks/use-refresh-when-seen";
import { LongList, type LongListProps, type LongListRef } from "vornix/widgets/scrollers/long-list";
import { afterDeliveryQuestion } from "../before-waitlist";
import { openWineList } from "../by-state/card-steps";
import { RestaurantCard, type RestaurantCardProps } from "../card/restaurant-card";
import { orderAt } from "../choose-restaurant";
import { useShownRestaurants } from "../shown-restaurants";
import { useRestaurantActions } from "../use-restaurant-actions";
import { useScrollToActive } from "./use-scroll-to-active";

/** What the sheet or the screen around a list wants of its scrolling. */
export type ListScrolling = Pick<
  LongListProps<ListedRestaurant>,
  "renderScrollComponent" | "contentContainerStyle"
>;

export interface LocationsListProps extends ListScrolling, Selection {
  /** "WINELIST": the cards lead to the wines of their restaurants. */
  fromWine?: string;
}

/** For a form that asks for a restaurant. */
export interface Selection {
  /** The cards hand over their restaurant, and do nothing else. */
  onSelectLocation?: (restaurant: ListedRestaurant) => void;
}

const keyOf = ({ atgRestaurantId }: ListedRestaurant, index: number) =>
  `${atgRestaurantId}${index}`;

/** The restaurants of the open tab, as cards. */
export const LocationsList = observer(function LocationsList(props: LocationsListProps) {
  const { fromWine, onSelectLocation, ...scrolling } = props;
  const menuList = useMenuList();
  const settings = menuList.orderSettingsModel;
  const restaurants = useShownRestaurants();
  const actions = useRestaurantActions(afterDeliveryQuestion, fromWine ? openWineList : orderAt);
  const { activeLocationListIndex: activeIndex } = settings;
  const list = useRef<LongListRef>(null);
  useScrollToActive(list, activeIndex, restaurants.length);

  // Hours may have ended since they were found.
  useRefreshWhenSeen(() => menuList.reCalculateRestaurantsLocalTime());

  const drawRestaurant = useCallback(
    ({ item, index }: { item: ListedRestaurant; index: number }) => (
      <ListedCard
        actions={actions}
        fromWine={fromWine}
        index={index}
        // Below the card's buttons there is hardly room for them.
        onHoursOpen={(top) =>
          void list.current?.scrollToIndex({ index, animated: true, viewOffset: -top })
        }
        onSelect={onSelectLocation && (() => onSelectLocation(item))}
        restaurant={item}
      />
    ),
    [actions, fromWine, onSelectLocation],
  );
  return (
    <LongList
      ref={list}
      data={restaurants}
      keyExtractor={keyOf}
      renderItem={drawRestaurant}
      showsVerticalScrollIndicator={false}
      {...scrolling}
    />
  );
});

interface ListedCardProps extends Omit<RestaurantCardProps, "active" | "count" | "onTap"> {
  index: number;
}

/** Follows by itself whether it is the active one, so that a change draws two cards only. */
const ListedCard = observer(function ListedCard({ index, ...card }: ListedCardProps) {
  const settings = useMenuList().orderSettingsModel;
  return (
    <RestaurantCard
      {...card}
      active={settings.activeLocationListIndex === index}
      count={index + 1}
      onTap={() => {
        settings.activeLocationListIndex = index;
      }}
    />
  );
});
