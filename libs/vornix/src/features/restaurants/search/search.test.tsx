// @vitest-environment jsdom
import { act, fireEvent, renderHook, screen, within } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { locationGranted } from "vornix/core/testing/memory-platform";
import { StoreProvider } from "vornix/core/use-store";
import { lazyStores } from "vornix/features/lazy-stores";
import { renderInMenu } from "vornix/features/menu/testing/render-in-menu";
import { chooseRestaurant } from "vornix/features/ordering/restaurant/ask-for-restaurant";
import { openMenuList, until } from "vornix/features/ordering/testing/open-menu-list";
import { PlatformType } from "vornix/foundation/platform-type";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import { renderWidget } from "vornix/widgets/testing/render-widget";
import { afterDeliveryQuestion } from "./before-waitlist";
import { SearchBesideTabs } from "./box/search-beside-tabs";
import { LocationByState } from "./by-state/location-by-state";
import { RestaurantsByState } from "./by-state/restaurants-by-state";
import { LocationListItemButton } from "./card/location-list-item-button";
import { RestaurantCard } from "./card/restaurant-card";
import { findGuest, searchTyped } from "./find-restaurants";
import { MyLocations } from "./my-locations/my-locations";
import { useOpeningSearch } from "./opening-search";
import { OutletButtons } from "./outlet/outlet-buttons";
import { PreferredLocationResults } from "./preferred/preferred-location-results";
import { listedRestaurants } from "./testing/listed-restaurants";
import { useRestaurantActions } from "./use-restaurant-actions";

const bare = {
  restaurantNumber: 1,
  restaurantName: "Bare",
  contactDetail: { address: {} },
} as ListedRestaurant;
const restaurants = [...listedRestaurants("PQ"), bare];

function Cards({ names }: { names: string[] }) {
  const actions = useRestaurantActions(afterDeliveryQuestion);
  return names.map((name) => (
    <div key={name} data-testid={name}>
      <RestaurantCard
        actions={actions}
        restaurant={restaurants.find((each) => each.restaurantName.startsWith(name)) ?? bare}
      />
    </div>
  ));
}

const press = (name: string, label: string) =>
  fireEvent.click(within(screen.getByTestId(name)).getByRole("button", { name: label }));

test("a card has its restaurant's opening status and buttons", async () => {
  const cards = {
    Orlando: ["Open till 10:00 PM", "VIEW MENU & ORDER", "join waitlist"],
    Kissimmee: ["Open till 10:00 PM", "VIEW MENU & ORDER", "RESERVE NOW"],
    Dallas: ["Open till 10:00 PM", "ORDER ONLINE", "VIEW MENU", "join waitlist"],
    Austin: ["Coming soon", "VIEW MENU"],
    Denver: ["Restaurant is closed today", "VIEW MENU & ORDER", "join waitlist"],
    Bare: [],
  };
  await renderInMenu(<Cards names={Object.keys(cards)} />);
  for (const [name, texts] of Object.entries(cards)) {
    const card = within(screen.getByTestId(name));
    const shown = card.queryAllByText(/^(Open|Coming|Restaurant is|VIEW|ORDER|join|RESERVE)/);
    expect(shown.map(({ textContent }) => textContent)).toEqual(texts);
  }
});

test.each([
  [PlatformType.APP, "http://order.example.com"],
  [PlatformType.WEB, "https://order.example.com"],
])("in the %s, an outside link without a scheme opens %s", (PLATFORM_TYPE, address) => {
  const openLink = vi.fn();
  renderWidget(<LocationListItemButton buttonLabel="ORDER ONLINE" link="order.example.com" />, {
    PLATFORM_TYPE,
    openLink,
  });
  fireEvent.click(screen.getByRole("button", { name: "ORDER ONLINE" }));
  expect(openLink).toHaveBeenCalledWith(address);
});

test("the last tapped restaurant's menu opens, but nothing opens if the order can't move there", async () => {
  const { visited, sandbox, store, dialog } = await renderInMenu(
    <Cards names={["Orlando", "Kissimmee", "Tampa"]} />,
  );
  press("Kissimmee", "VIEW MENU & ORDER");
  press("Tampa", "VIEW MENU & ORDER");
  await until(() => expect(visited).toEqual([["/menu"]]));
  expect(store.restaurantNumber).toBe("1003");

  sandbox.faults.add({ effect: "refused", endpoint: "UPDATE_LOCATION" });
  press("Orlando", "join waitlist");
  await until(() => expect(dialog.subTitles).toEqual(["Unable to change your location"]));
  expect(visited).toHaveLength(1);
});

test.each([
  ["Orlando", "join waitlist", "/JoinWaitlist"],
  ["Kissimmee", "RESERVE NOW", "/ReserveTable"],
])("in %s, %s doesn't add the dish that needed a restaurant", async (name, label, route) => {
  const { store, visited } = await renderInMenu(<Cards names={[name]} />, { restaurant: "" });
  const addDish = vi.fn(async () => {});
  chooseRestaurant(store, addDish);
  press(name, label);
  await until(() => expect(visited.at(-1)?.[0]).toBe(route));
  await until(() => expect(store.restaurantId).toBeTruthy());
  expect(addDish).not.toHaveBeenCalled();
});

test("a pressed star changes at once, and then shows what the account holds", async () => {
  const { sandbox } = await renderInMenu(<Cards names={["Kissimmee"]} />, {
    login: "ana@example.com",
  });
  const star = screen.getByRole("switch", { name: "Favorite Kissimmee West" });
  const isFilled = () => star.getAttribute("aria-checked");
  sandbox.faults.add({ effect: "refused", endpoint: "ADD_RESTAURANT_TO_FAVORITES", times: 1 });
  fireEvent.click(star);
  expect(isFilled()).toBe("true");
  await until(() => expect(isFilled()).toBe("false"));
  fireEvent.click(star);
  fireEvent.click(star);
  fireEvent.click(star);
  await until(() => expect(sandbox.calls.to("REMOVE_RESTAURANT_FROM_FAVORITES")).toHaveLength(1));
  await until(() => expect(isFilled()).toBe("true"));
});

test("signing in loads the guest's own restaurants", async () => {
  const { root, mockSignIn } = await renderInMenu(<MyLocations />);
  const load = vi.fn(async () => {});
  Object.assign(root.restaurant ?? {}, { getUserLocations: load, recentRestaurants: [] });
  mockSignIn("ana@example.com");
  await act(() => root.user.doLogin());
  expect(load).toHaveBeenCalledOnce();
  act(() => void Object.assign(root.restaurant ?? {}, { favoriteRestaurants: [] }));
  screen.getByRole("heading", { name: "Favorite(s)" });
  screen.getByRole("heading", { name: "Recent Location(s)" });
});

test.each([
  ["adds the restaurant after the sign-in, and never removes it", true],
  ["adds nothing if the sign-in is cancelled", false],
])("a star pressed while signed out %s", async (_, signsIn) => {
  const { root, sandbox, mockSignIn } = await renderInMenu(<Cards names={["Orlando"]} />);
  const star = screen.getByRole("switch", { name: "Favorite Orlando Millenia" });
  // This restaurant is already a favourite of the account.
  mockSignIn("ana@example.com");
  const logIn = root.user.doLogin;
  if (!signsIn) root.user.doLogin = async () => {};
  await act(async () => void fireEvent.click(star));
  await act(() => logIn());
  await until(() => expect(star.getAttribute("aria-checked")).toBe(String(signsIn)));
  expect(sandbox.calls.to("ADD_RESTAURANT_TO_FAVORITES")).toHaveLength(signsIn ? 1 : 0);
  expect(sandbox.calls.to("REMOVE_RESTAURANT_FROM_FAVORITES")).toHaveLength(0);
});

test("the list by state loads every restaurant, even after a search around a place", async () => {
  const { store } = await renderInMenu(<RestaurantsByState isFromLocationSearchMobile />);
  await act(() => store.searchRestaurants({ latitude: 28.4, longitude: -81.4 }));
  expect(store.restaurantSearchResults).toHaveLength(3);
  const attributes = { configs: { locationSearchByState: "true" } };
  act(() => store.orderSettingsModel.setAppAttributes(attributes as never));
  await until(() => expect(store.restaurantSearchResults).toHaveLength(restaurants.length - 1));
});

test("the field for a state is disabled until all restaurants have loaded", async () => {
  const { root, store, view } = await renderInMenu(null);
  await act(() => store.searchRestaurants({ latitude: 28.4, longitude: -81.4 }));
  const attributes = { configs: { locationSearchByState: "true" } };
  act(() => store.orderSettingsModel.setAppAttributes(attributes as never));
  const show = (key: string) =>
    view.rerender(
      <StoreProvider store={root}>
        <OverlayHost>
          <RestaurantsByState isFromLocationSearchMobile key={key} />
        </OverlayHost>
      </StoreProvider>,
    );
  show("first");
  const isOpen = () =>
    screen.getByRole("button", { name: /^Select State/ }).getAttribute("aria-disabled") !== "true";
  expect(isOpen()).toBe(false);
  await until(() => expect(isOpen()).toBe(true));
  expect(store.hasAllRestaurants).toBe(true);

  show("again");
  expect(isOpen()).toBe(true);
});

test("the list by state and the one below the map show a message if no restaurant can be chosen", async () => {
  const franchised = restaurants.filter(({ features }) => !features?.allowPreferredLocation);
  const { store } = await renderInMenu(
    <>
      <LocationByState displaySelectOnly isFromPreferredLocation />
      <PreferredLocationResults isFromPreferredLocation restaurants={franchised} />
    </>,
  );
  const says = () => screen.queryAllByText("None of the restaurants here can be chosen.");
  act(() => store.orderSettingsModel.setRestaurantSearchResultsData(restaurants));
  expect(says()).toHaveLength(1);
  act(() => store.orderSettingsModel.setRestaurantSearchResultsData(franchised));
  expect(says()).toHaveLength(2);
});

test("the later of two searches wins, and a failed search shows an error", async () => {
  const { root, store, sandbox, dialog } = await renderInMenu(null);
  const { orderSettingsModel: settings } = store;
  const search = (text: string) => {
    settings.locationSearchString = text;
    searchTyped(root);
  };
  const slow = { effect: "slow", delay: 60, times: 1 } as const;
  sandbox.faults.add({ ...slow, endpoint: "MAPBOX_SEARCH_AUTOCOMPLETE" });
  search("New York");
  search("Atlanta");
  await until(() => expect(settings.isLocationsListLoading).toBe(false));
  await new Promise((later) => setTimeout(later, 100));
  expect(store.restaurantSearchResults?.[0].restaurantName).toBe("Atlanta Buckhead");

  sandbox.faults.add({ effect: "refused", endpoint: "SEARCH_RESTAURANT" });
  search("Chicago");
  await until(() => expect(dialog.title).toBe("Sorry, something went wrong"));
  expect(settings.isLocationsListLoading).toBe(false);
});

test("distances show before the order has moved to the nearest restaurant", async () => {
  const { root, store, sandbox } = await openMenuList({
    platform: {
      getCurrentGeoCoords: async () => ({ coords: { latitude: 28.52, longitude: -81.4 } }),
      getForegroundLocationPermissions: async () => locationGranted,
    },
  });
  sandbox.faults.add({ effect: "refused", endpoint: "UPDATE_LOCATION" });
  renderHook(() => useOpeningSearch(), {
    wrapper: ({ children }) => <StoreProvider store={root}>{children}</StoreProvider>,
  });
  await until(() => expect(store.restaurantSearchResults?.[0].mapBoxDistance).toBeDefined());
  expect(store.restaurantId).toBeUndefined();
});

test("a text that is too short for a search doesn't rename the list", async () => {
  const { root, store } = await renderInMenu(null);
  const { orderSettingsModel: settings } = store;
  settings.locationSearchString = "Tampa";
  searchTyped(root);
  await until(() => expect(store.restaurantSearchResults?.[0].restaurantName).toMatch("Tampa"));
  settings.locationSearchString = "LA";
  searchTyped(root);
  expect(settings.locationSearchLabel).toBe("Tampa");
});

test("after a search for an unknown place, the list stays empty until the field is cleared", async () => {
  const { root, store } = await renderInMenu(null);
  const { orderSettingsModel: settings } = store;
  const found = () => settings.restaurantSearchResults?.[0]?.restaurantName;
  settings.locationSearchString = "Tampa";
  searchTyped(root);
  await until(() => expect(found()).toMatch("Tampa"));
  settings.locationSearchString = "Nowhereville";
  searchTyped(root);
  await until(() => expect(found()).toBeUndefined());
  const openAgain = () =>
    renderHook(() => useOpeningSearch(), {
      wrapper: ({ children }) => <StoreProvider store={root}>{children}</StoreProvider>,
    });
  openAgain();
  await act(() => new Promise((next) => setTimeout(next, 500)));
  expect([settings.locationSearchLabel, found()]).toEqual(["Nowhereville", undefined]);

  settings.locationSearchString = "";
  openAgain();
  await until(() => expect(found()).toBeDefined());
  expect(settings.locationSearchLabel).toBe("");
});

test("a late position replaces neither typed text nor the results of a newer search", async () => {
  const { root, store } = await renderInMenu(null);
  const { orderSettingsModel: settings } = store;
  act(() => {
    root.user.foreGroundLocationPermissions = { granted: true } as never;
  });
  for (const search of [() => {}, searchTyped]) {
    let arrive = () => {};
    const position = new Promise<void>((resolve) => (arrive = resolve));
    root.platformUtil.getCurrentGeoCoords = async () => {
      await position;
      return { coords: { latitude: 28.52, longitude: -81.4 } } as never;
    };
    act(() => {
      root.user.currentUserLocation = null;
      settings.locationSearchString = "";
    });
    const looking = findGuest(root);
    settings.locationSearchString = "Atlanta";
    search(root);
    arrive();
    await looking;
    expect(settings.locationSearchString).toBe("Atlanta");
  }
  await until(() => expect(store.restaurantSearchResults?.[0].restaurantName).toMatch("Atlanta"));
  expect(settings.isLocationsListLoading).toBe(false);
});

test("pressing Order Ahead twice starts one order and closes the list once", async () => {
  const [restaurant] = restaurants;
  const { root, sandbox } = await renderInMenu(
    <OutletButtons
      item={{ ...restaurant, features: { ...restaurant.features, orderAheadEnabled: true } }}
      onRestaurantSelect={() => {}}
    />,
    { factories: { dineInOrder: lazyStores.dineInOrder } },
  );
  const goBack = vi.spyOn(root.platformUtil, "goBack");
  const button = screen.getByRole("button", { name: "Order Ahead" });
  fireEvent.click(button);
  fireEvent.click(button);
  await until(() => expect(goBack).toHaveBeenCalled());
  expect(sandbox.calls.to("INIT_DINE_IN_ORDER")).toHaveLength(1);
  expect(goBack).toHaveBeenCalledTimes(1);
});

test("a suggestion in the tablet's search field starts a search and closes the suggestions", async () => {
  const makeRoom = vi.fn();
  const { store } = await renderInMenu(<SearchBesideTabs onOpen={makeRoom} />);
  const field = screen.getByRole("searchbox");
  fireEvent.focus(field);
  expect(makeRoom).toHaveBeenCalledOnce();
  fireEvent.change(field, { target: { value: "Tampa" } });
  fireEvent.click(await screen.findByText(/^Tampa, FL/));
  expect(screen.queryByText(/^Tampa, FL/)).toBeNull();
  await until(() =>
    expect(store.orderSettingsModel.restaurantSearchResults?.[0].restaurantName).toMatch(/^Tampa/),
  );
});

test("a submitted place doesn't load suggestions any more", async () => {
  const { store } = await renderInMenu(<SearchBesideTabs onOpen={() => {}} />);
  const suggest = vi.spyOn(store, "searchAddressSuggestions");
  const field = screen.getByRole("searchbox");
  vi.useFakeTimers();
  try {
    fireEvent.change(field, { target: { value: "Tampa" } });
    fireEvent.keyDown(field, { key: "Enter" });
    vi.advanceTimersByTime(1_000);
  } finally {
    vi.useRealTimers();
  }
  expect(suggest).not.toHaveBeenCalledWith("Tampa");
  await until(() => expect(store.restaurantSearchResults?.[0].restaurantName).toMatch(/^Tampa/));
});
