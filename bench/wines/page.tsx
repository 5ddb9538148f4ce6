import { runInAction } from "mobx";
import type { ReactElement } from "react";
import { Animated, FlatList } from "react-native";
import type { Wine } from "vornix/api/types/wine-list-types";
import { Root } from "vornix/core/root";
import { StoreProvider } from "vornix/core/use-store";
import { groupWines } from "vornix/features/wine/list/group-wines";
import { DisplayWines } from "vornix/features/wine/list/view/browse/display-wines";
import { WineListItem } from "vornix/features/wine/list/view/wine-list-item";
import { WineList } from "vornix/features/wine/list/wine-list";
import { ThemeRegistry } from "vornix/theme/theme-registry";
import { Divider } from "vornix/ui/elements/divider";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import { ThemeProvider } from "vornix/ui/style/theme-provider";
import { createAppUtil } from "../../platform/app-util";
import { createMemoryDevice } from "../../platform/device/memory-device";
import { offerLists } from "../scrolling/scroll-lists";

const wines: Wine[] = Array.from({ length: 1200 }, (_, index) => ({
  wineID: String(index),
  name: `Château ${index}`,
  vintage: String(1990 + (index % 34)),
  varietalName: `Grape ${index % 40}`,
  flavorName: `Flavor ${index % 9}`,
  regionName: `Region ${index % 60}`,
  subregionName: `Hill ${index % 200}`,
  countryName: `Country ${index % 12}`,
  bottlePrice: 25 + ((index * 37) % 900),
  bottleSize: [375, 750, 750, 1500][index % 4],
  winePairingCodes: [{ winePairingCode: `WP${index % 5}`, name: `Course ${index % 5}` }],
}));

const store = new Root(createAppUtil(createMemoryDevice({ os: "ios" })));
const wineList = new WineList(store);
const { wineListModel: model } = wineList;
runInAction(() => {
  store.styleCode = "QN";
  store.onAppLayout({ width: window.innerWidth, height: window.innerHeight });
  store.wineList = wineList;
  model.winesList = { wines };
  model.winesObjectForUI = groupWines(wines);
  model.activeCategory = model.categories[0];
  model.processActiveCategoryChange();
});

/** Returns how long it takes to filter and sort the wines, in milliseconds. */
function filterWines(): number {
  model.clearFilters();
  model.setupFiltersObject();
  for (const region of [1, 2, 3]) model.onFilterControlPress(`Region ${region}`, "REGION");
  model.onFilterControlPress({ min: 50, max: 700 }, "PRICE");
  model.sortBy = "Region";
  const start = performance.now();
  model.applyFilters();
  const time = performance.now() - start;
  if (!model.wineResults.length) throw new Error("No wine is left");
  model.sortBy = undefined;
  model.processActiveCategoryChange();
  return time;
}

const drawWine = ({ item }: { item: Wine }) => (
  <>
    <WineListItem wine={item} />
    <Divider bg="wineListItemDividerColor" />
  </>
);

const lists: Record<string, ReactElement> = {
  own: <DisplayWines scrollY={new Animated.Value(0)} />,
  plain: (
    <FlatList
      data={wines}
      keyExtractor={({ wineID }) => wineID}
      renderItem={drawWine}
      style={{ flex: 1 }}
    />
  ),
};

offerLists((name) => (
  <StoreProvider store={store}>
    <ThemeProvider platform="ios" theme={ThemeRegistry.themeQN}>
      <OverlayHost>{lists[name]}</OverlayHost>
    </ThemeProvider>
  </StoreProvider>
));
Object.assign(window, { filterWines });
