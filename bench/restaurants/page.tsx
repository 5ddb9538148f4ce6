import { runInAction } from "mobx";
import type { ReactElement } from "react";
import { flushSync } from "react-dom";
import { createRoot } from "react-dom/client";
import { FlatList } from "react-native";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { Root } from "vornix/core/root";
import { StoreProvider } from "vornix/core/use-store";
import { MenuList } from "vornix/features/menu/menu-list/menu-list";
import { LocationByState } from "vornix/features/restaurants/search/by-state/location-by-state";
import { RestaurantCard } from "vornix/features/restaurants/search/card/restaurant-card";
import { listedRestaurants } from "vornix/features/restaurants/search/testing/listed-restaurants";
import { ThemeRegistry } from "vornix/theme/theme-registry";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import { ThemeProvider } from "vornix/ui/style/theme-provider";
import { createAppUtil } from "../../platform/app-util";
import { createMemoryDevice } from "../../platform/device/memory-device";

const known = listedRestaurants("PQ");
const restaurants = Array.from({ length: 900 }, (_, index) => {
  const one = known[index % known.length];
  return { ...one, restaurantNumber: index, restaurantName: `${one.restaurantName} ${index}` };
});

const store = new Root(createAppUtil(createMemoryDevice({ os: "ios" })));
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

const nothing = () => {};
const actions = { openDetails: nothing, select: nothing, joinWaitlist: nothing };
const drawCard = ({ item }: { item: ListedRestaurant }) => (
  <RestaurantCard actions={actions} restaurant={item} />
);

const lists: Record<string, ReactElement> = {
  byState: <LocationByState isFromLocationSearchMobile />,
  plain: (
    <FlatList
      data={restaurants}
      keyExtractor={({ restaurantNumber }) => String(restaurantNumber)}
      renderItem={drawCard}
      style={{ flex: 1 }}
    />
  ),
};

const root = createRoot(document.getElementById("root") as HTMLElement);
const nextFrame = () => new Promise<number>((resolve) => requestAnimationFrame(resolve));
const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** Points in a frame: a brisk swipe. */
const speed = 40;
const frames = 200;

/** Draws a list afresh and scrolls it; the milliseconds between the two frames furthest apart. */
async function longestFrame(name: string): Promise<number> {
  flushSync(() =>
    root.render(
      <StoreProvider key={name} store={store}>
        <ThemeProvider platform="ios" theme={ThemeRegistry.themePQ}>
          <OverlayHost>{lists[name]}</OverlayHost>
        </ThemeProvider>
      </StoreProvider>,
    ),
  );
  await pause(1500);
  const list = [...document.querySelectorAll("div")].find(
    (element) =>
      element.scrollHeight > 3000 && /auto|scroll/.test(getComputedStyle(element).overflowY),
  ) as HTMLElement;
  let longest = 0;
  let last = await nextFrame();
  for (let frame = 0; frame < frames; frame++) {
    list.scrollTop += speed;
    const now = await nextFrame();
    longest = Math.max(longest, now - last);
    last = now;
  }
  return longest;
}

Object.assign(window, { longestFrame });
