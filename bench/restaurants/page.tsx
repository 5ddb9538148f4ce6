/*
 * Offers the same 900 restaurants in two lists, to compare how smoothly they scroll. Loading the
 * page fills a store, prepares an element for each list and hands them to `offerLists`, which
 * mounts the one that is asked for by name. `own` gets no restaurants as props and depends on the
 * store, while `plain` takes the array directly. Both are drawn inside the same providers, so
 * these don't account for a difference.
 */
import { runInAction } from "mobx";
import type { ReactElement } from "react";
import { FlatList } from "react-native";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { Root } from "vornix/core/root";
import { StoreProvider } from "vornix/core/use-store";
import { MenuList } from "vornix/features/ordering/menu-list";
import { LocationByState } from "vornix/features/restaurants/search/by-state/location-by-state";
import { RestaurantCard } from "vornix/features/restaurants/search/card/restaurant-card";
import { listedRestaurants } from "vornix/features/restaurants/search/testing/listed-restaurants";
import { ThemeRegistry } from "vornix/theme/theme-registry";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import { ThemeProvider } from "vornix/ui/style/theme-provider";
import { createAppUtil } from "../../platform/app-util";
import { createMemoryDevice } from "../../platform/device/memory-device";
import { offerLists } from "../scrolling/scroll-lists";

const known = listedRestaurants("PQ");
const restaurants = Array.from({ length: 900 }, (_, index) => {
  // Repeats the known restaurants in turn: if there were 7, index 9 would copy the one at index 2,
  // with the number 9 and " 9" after its name. The new number keeps the keys in `plain` unique.
  const one = known[index % known.length];
  return { ...one, restaurantNumber: index, restaurantName: `${one.restaurantName} ${index}` };
});

const store = new Root(createAppUtil(createMemoryDevice({ os: "ios" })));
// Fills the store in one action before a list can mount, so MobX reactions don't run on a part of
// the data.
runInAction(() => {
  const attributes = { isWebaheadEnabled: true, configs: { locationSearchByState: "true" } };
  store.styleCode = "PQ";
  store.onAppLayout({ width: window.innerWidth, height: window.innerHeight });
  const menuList = new MenuList(store);
  store.menuList = menuList;
  store.common._appAttributes = attributes as never;
  menuList.orderSettingsModel.setAppAttributes(attributes as never);
  menuList.orderSettingsModel.setRestaurantSearchResultsData(restaurants);
});

/**
 * The measurement only scrolls, so the cards' actions have nothing to do.
 */
const nothing = () => {};
const actions = { openDetails: nothing, select: nothing, joinWaitlist: nothing };
const drawCard = ({ item }: { item: ListedRestaurant }) => (
  <RestaurantCard actions={actions} restaurant={item} />
);

/**
 * The keys are the names that `compareLists` asks for. Under another name, no list would be found
 * here.
 */
const lists: Record<string, ReactElement> = {
  own: <LocationByState isFromLocationSearchMobile />,
  plain: (
    <FlatList
      data={restaurants}
      keyExtractor={({ restaurantNumber }) => String(restaurantNumber)}
      renderItem={drawCard}
      style={{ flex: 1 }}
    />
  ),
};

offerLists((name) => (
  <StoreProvider store={store}>
    <ThemeProvider platform="ios" theme={ThemeRegistry.themePQ}>
      <OverlayHost>{lists[name]}</OverlayHost>
    </ThemeProvider>
  </StoreProvider>
));
