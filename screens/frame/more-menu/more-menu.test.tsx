// @vitest-environment jsdom
import { act, fireEvent, screen, waitFor } from "@testing-library/react";
import { runInAction } from "mobx";
import { afterEach, expect, test, vi } from "vitest";
import ApiServices from "vornix/api/api-services";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { Root } from "vornix/core/root";
import { replaceEnvProps } from "vornix/foundation/environment";
import { renderWidget } from "vornix/widgets/testing/render-widget";
import { MoreMenu } from "./more-menu";

const everything = {
  configs: { reservationEnabled: "true", showPrivateDining: "true" },
  isWebaheadEnabled: true,
  cateringDeliveryEnabled: true,
  isAppMobilePayEnabled: true,
};

const everyRoute = { includes: () => true } as unknown as string[];

interface Place {
  brand?: string;
  attributes?: object;
  environment?: Record<string, string>;
  params?: object;
  isLoggedIn?: boolean;
  prepare?: (store: Root) => void;
}

function openMenu({ brand = "PQ", attributes, environment, params, isLoggedIn, prepare }: Place) {
  replaceEnvProps(environment ?? {});
  const redirectToURL = vi.fn();
  const app = renderWidget(null, { redirectToURL });
  const { store } = app;
  const navigate = vi.fn();
  const navigation = {
    getState: () => ({ routes: [], routeNames: everyRoute }),
    getParent: () => undefined,
    navigate,
    canGoBack: () => true,
    goBack: vi.fn(),
  };
  runInAction(() => {
    store.common._appAttributes = {
      currentConceptCode: brand,
      configs: {},
      ...attributes,
    } as AppAttributes;
    prepare?.(store);
  });
  if (isLoggedIn) vi.spyOn(store.user, "isLoggedIn", "get").mockReturnValue(true);
  const doLogin = vi.spyOn(store.user, "doLogin").mockResolvedValue();
  const draw = (routeParams?: object) =>
    app.rerender(<MoreMenu navigation={navigation} route={{ params: routeParams }} />);
  draw(params);
  const openedRoute = () => navigate.mock.lastCall?.[0];
  return { ...app, draw, navigate, openedRoute, redirectToURL, doLogin };
}
afterEach(() => replaceEnvProps({}));

const rows = () =>
  screen
    .getAllByRole("button")
    .map((button) => button.getAttribute("aria-label"))
    .filter((name) => name && !["create_account", "login"].includes(name));
const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));

test.each<[string, Place, string]>([
  [
    "a wine brand, signed out",
    { brand: "QN", attributes: { ...everything, isAppMobilePayEnabled: false } },
    "Menu, Locations, Wine Locker, Join Waitlist, Wine List, Catering Delivery, Private Dining, Become an Insider, Gift Cards, Recipes, Contact Us, Settings",
  ],
  [
    "another brand, signed in",
    {
      attributes: { configs: everything.configs },
      isLoggedIn: true,
    },
    "Menu & Order, Reservations, Private Dining, Reorder, Join eClub, Gift Cards, My Account, Settings, Log Out",
  ],
  [
    "a menu over a wine screen, in a development build",
    {
      attributes: { ...everything, configs: {} },
      environment: { APP_KV_SERVICES_ENV: "development", MOBILEPAY_MORE_MENU_ENABLED: "true" },
      params: { fromWineScreen: true },
    },
    "close, Menu & Order, Home, Menu, Reservation, Join Waitlist, Reorder, Catering Delivery, Mobile Pay, Join eClub, Gift Cards, Settings, Dev Settings",
  ],
])("the right rows show for %s", (_, place, expected) => {
  openMenu(place);
  expect(rows().join(", ")).toBe(expected);
});

const waitlist = { attributes: { configs: {}, isWebaheadEnabled: true } };
const restaurant = (isRestaurantClosed: boolean) => (store: Root) => {
  store.menuList = {
    orderSettingsModel: {
      currentRestaurant: {
        features: { waitListOn: true },
        restaurantHours: [{ isRestaurantClosed }],
      },
    },
    menuListModel: {},
  } as unknown as Root["menuList"];
};

test.each([
  ["without a restaurant", undefined, "Join Waitlist", "LocationChangeOverlay"],
  ["at an open restaurant", restaurant(false), "Join Waitlist", "JoinWaitlist"],
  ["at a closed restaurant", restaurant(true), "Join Waitlist", "LocationChangeOverlay"],
  [
    "for a guest on a waitlist",
    (store: Root) => {
      store.joinWaitlist = { joinWaitlistModel: { waitListId: "w1" } } as Root["joinWaitlist"];
    },
    "View / Edit Waitlist",
    "WaitlistDetails",
  ],
])("the waitlist row opens the right screen %s", (_, prepare, row, route) => {
  const { store, openedRoute } = openMenu({ ...waitlist, prepare });
  press(row);
  expect(openedRoute()).toBe(route);
  const showsWaitlistStatus = store.menuList?.menuListModel?.showRestStatusFlag;
  if (store.menuList)
    expect(showsWaitlistStatus).toBe(route === "LocationChangeOverlay" || undefined);
});

test("the wine list row asks for a restaurant, opens its list, or shows an error if that fails to load", async () => {
  const wineListSelectLocation = vi.fn();
  const { store, navigate, openedRoute } = openMenu({
    brand: "QN",
    prepare(store) {
      store.wineList = { wineListSelectLocation } as unknown as Root["wineList"];
    },
  });
  press("Wine List");
  await waitFor(() => expect(openedRoute()).toBe("WineListStack"));

  const orderSettingsModel = { currentRestaurant: { restaurantNumber: 5001 } };
  runInAction(() => {
    store.menuList = { orderSettingsModel } as unknown as Root["menuList"];
  });
  press("Wine List");
  await waitFor(() => expect(openedRoute()).toBe("WineListLocation"));

  const showError = vi.spyOn(store.appMessages, "showError");
  wineListSelectLocation.mockRejectedValueOnce(new Error("No wines"));
  press("Wine List");
  await waitFor(() => expect(showError.mock.lastCall?.[1]).toBe("Couldn't fetch Wine List"));
  expect(navigate).toHaveBeenCalledTimes(2);
});

test("Mobile Pay asks for a sign-in if the settings require one", async () => {
  const { doLogin, openedRoute } = openMenu({
    attributes: { isAppMobilePayEnabled: true, configs: {}, isMobilePayForVIPGuestsEnabled: true },
    environment: { MOBILEPAY_MORE_MENU_ENABLED: "true" },
    prepare: ({ common }) =>
      vi.spyOn(common, "mobilePayLoginEnforced", "get").mockReturnValue(true),
  });
  press("Mobile Pay");
  expect(openedRoute()).toBeUndefined();
  fireEvent.click(await screen.findByText("LOGIN"));
  expect(doLogin).toHaveBeenCalledOnce();
});

test("pages of the web site open in the browser, under the brand's address", () => {
  const { redirectToURL } = openMenu({
    environment: { JOIN_ECLUB_PUNCHOUT_LINK: "https://club.example/join" },
  });
  press("Join eClub");
  expect(redirectToURL).toHaveBeenLastCalledWith("https://club.example/join");
  ApiServices.Config.setDefaultAPIPrefix("https://pennafor.example");
  press("Gift Cards");
  expect(redirectToURL).toHaveBeenLastCalledWith("https://pennafor.example/gift-cards");
});

test("links sign a guest in or make an account, unless the guest is signed in", async () => {
  const { doLogin, draw } = openMenu({ params: { action: "create-account" } });
  expect(doLogin).toHaveBeenLastCalledWith(true);
  act(() => draw({ action: "login" }));
  await waitFor(() => expect(doLogin).toHaveBeenCalledTimes(2));
  expect(doLogin).toHaveBeenLastCalledWith();
  act(() => draw({ action: "logout" }));

  const known = openMenu({ params: { action: "create-account" }, isLoggedIn: true });
  expect(known.doLogin).not.toHaveBeenCalled();
  expect(doLogin).toHaveBeenCalledTimes(2);
});
