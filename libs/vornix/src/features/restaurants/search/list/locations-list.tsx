import { observer } from "mobx-react-lite";
import { useCallback, useRef } from "react";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { useRefreshWhenSeen } from "vornix/widgets/hooks/use-refresh-when-seen";
import { LongList, type LongListProps, type LongListRef } from "vornix/widgets/scrollers/long-list";
import { afterDeliveryQuestion } from "../before-waitlist";
import { openWineList } from "../by-state/card-actions";
import { RestaurantCard, type RestaurantCardProps } from "../card/restaurant-card";
import { orderAt } from "../choose-restaurant";
import { useShownRestaurants } from "../shown-restaurants";
import { useRestaurantActions } from "../use-restaurant-actions";
import { useScrollToActive } from "./use-scroll-to-active";

/** The scroll props that a sheet passes to the list inside it. */
export type ListScrolling = Pick<
  LongListProps<ListedRestaurant>,
  "renderScrollComponent" | "contentContainerStyle"
>;

export interface LocationsListProps extends ListScrolling, Selection {
  /** "WINELIST" if the cards open their restaurant's wine list. */
  fromWine?: string;
}

/** For lists whose cards have a "SELECT" button. */
export interface Selection {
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

  // The restaurants may have opened or closed since the search.
  useRefreshWhenSeen(() => menuList.reCalculateRestaurantsLocalTime());

  const drawRestaurant = useCallback(
    ({ item, index }: { item: ListedRestaurant; index: number }) => (
      <ListedCard
        actions={actions}
        fromWine={fromWine}
        index={index}
        // Scrolls to the hours, which might otherwise open below the screen's edge.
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
