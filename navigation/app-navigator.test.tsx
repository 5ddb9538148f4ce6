// @vitest-environment jsdom
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from "@react-navigation/native";
import { act, fireEvent, screen, waitFor } from "@testing-library/react";
import { runInAction } from "mobx";
import { afterEach, expect, test, vi } from "vitest";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { UserProfile } from "vornix/api/types/user-types";
import type { PlatformUtil } from "vornix/core/platform-util";
import { replaceEnvProps } from "vornix/foundation/environment";
import { renderWidget } from "vornix/widgets/testing/render-widget";
import { AppNavigator } from "./app-navigator";
import { openRoute, outermostNavigator } from "./open-route";
import type { RouteName } from "./routes";
import { useIsAtRoute } from "./use-is-at-route";

const container = createNavigationContainerRef<ParamListBase>();
const open = (name: RouteName, params?: object) =>
  act(() => openRoute(outermostNavigator(container), name, params));
const currentRoute = () => container.getCurrentRoute()?.name;
const rootRoutes = () => container.getRootState()?.routes.map(({ name }) => name);

let isAtCheckout: boolean;
const Beside = () => {
  isAtCheckout = useIsAtRoute("CheckoutStack");
  return null;
};

function openApp(brand = "PQ", platform?: Partial<PlatformUtil>) {
  const app = renderWidget(null, platform);
  act(() =>
    runInAction(() => {
      app.store.common._appAttributes = { currentConceptCode: brand, configs: {} } as AppAttributes;
    }),
  );
  const trySilentLogin = vi.spyOn(app.store.user, "trySilentLogin").mockResolvedValue();
  app.rerender(
    <NavigationContainer ref={container}>
      <AppNavigator />
      <Beside />
    </NavigationContainer>,
  );
  return { ...app, trySilentLogin };
}
afterEach(() => replaceEnvProps({}));

const tabs = () => screen.getAllByRole("tab").map((tab) => tab.textContent);
const pressTab = (name: string) => fireEvent.click(screen.getByRole("tab", { name }));

test("tabs and routes depend on the brand", () => {
  const { store } = openApp("PQ");
  expect(tabs()).toEqual(["Home", "Menu", "Locations", "More"]);
  open("WineListStack");
  expect(currentRoute()).toBe("Home");
  open("ReservationsWithTopTabs");
  expect(rootRoutes()).toEqual(["AppStack", "ReservationsWithTopTabs"]);

  act(() =>
    runInAction(() => {
      store.common._appAttributes = { currentConceptCode: "QN", configs: {} } as AppAttributes;
    }),
  );
  expect(tabs()).toEqual(["Home", "Menu", "Reservations", "More"]);
  expect(rootRoutes()).toHaveLength(1);
  open("WineListStack");
  expect(currentRoute()).toBe("WineListStack");
});

test("home remounts at each visit, and the More tab keeps its screen", async () => {
  const { phone } = openApp();
  const home = await screen.findByRole("button", { name: "ORDER TO GO" });
  pressTab("More");
  expect(home.isConnected).toBe(false);
  fireEvent.click(await screen.findByRole("button", { name: "Settings" }));
  expect(currentRoute()).toBe("Settings");

  pressTab("Home");
  expect(currentRoute()).toBe("Home");
  pressTab("More");
  expect(currentRoute()).toBe("Settings");
  const pages = phone.events.filter(({ name }) => name === "PageView");
  expect(pages.map(({ data }) => data)).toEqual(
    expect.arrayContaining([{ pageName: "Home" }, { pageName: "Settings" }]),
  );
  expect(phone.events).toContainEqual(expect.objectContaining({ name: "generalClick" }));
});

test("a modal above the checkout still counts as the checkout", () => {
  openApp();
  const routes = ["Cart", "CheckoutStack", "EnterCVV", "OrderConfirmation", "Home"] as const;
  const visits = routes.map((route) => {
    open(route);
    return isAtCheckout;
  });
  expect(visits).toEqual([false, true, true, false, false]);
});

test("a forced update replaces all screens", () => {
  const { store } = openApp();
  open("CheckoutStack");
  act(() => {
    if (store.common.otaModel) store.common.otaModel.isForcedUpdateFromVersionMismatch = true;
  });
  expect(screen.queryByRole("tab")).toBeNull();
  act(() => {
    if (store.common.otaModel) store.common.otaModel.isForcedUpdateFromVersionMismatch = false;
  });
  expect(currentRoute()).toBe("Home");
});

test("back from the account returns to the screen that opened it", async () => {
  openApp();
  open("JoinWaitlist");
  open("MyAccount", { NavigatedFrom: "JoinWaitlist" });
  fireEvent.click(await screen.findByRole("img", { name: "back" }));
  expect(currentRoute()).toBe("JoinWaitlist");
  open("MyAccount", [{ name: "NavigatedFrom", value: "Homescreen" }]);
  fireEvent.click(await screen.findByRole("img", { name: "back" }));
  expect(currentRoute()).toBe("Home");
  pressTab("More");
  expect(currentRoute()).toBe("Profile");
  expect(container.canGoBack()).toBe(false);
});

test("a link to make an account takes effect each time that the guest follows it", async () => {
  const { store } = openApp();
  const doLogin = vi.spyOn(store.user, "doLogin").mockResolvedValue();
  const follow = () => open("Profile", { action: "create-account" });
  follow();
  await waitFor(() => expect(doLogin).toHaveBeenCalledTimes(1));
  pressTab("Home");
  pressTab("More");
  fireEvent.click(await screen.findByRole("button", { name: "Settings" }));
  fireEvent.click(await screen.findByRole("img", { name: "back" }));
  expect(doLogin).toHaveBeenCalledTimes(1);
  follow();
  await waitFor(() => expect(doLogin).toHaveBeenCalledTimes(2));
});

test("a covered screen that closes leaves the one above it open", async () => {
  let recognise = (_: boolean) => {};
  const performBiometricAuthentication = vi.fn(
    () => new Promise<boolean>((resolve) => (recognise = resolve)),
  );
  openApp("PQ", {
    getFromLocalStorage: remembered,
    isBiometricsEnabled: yes,
    performBiometricAuthentication,
  });
  await waitFor(() => expect(performBiometricAuthentication).toHaveBeenCalled());
  open("OrderConfirmation", { orderId: "o1" });
  recognise(true);
  await waitFor(() => expect(rootRoutes()).toEqual(["AppStack", "OrderConfirmation"]));
});

test("wine screens open the More menu above themselves", async () => {
  openApp("QN");
  open("Keyholders");
  for (const _ of ["loads the menu", "opens it at once"]) {
    fireEvent.click(screen.getByRole("img", { name: "menu" }));
    fireEvent.click(await screen.findByRole("button", { name: "close" }));
    expect(currentRoute()).toBe("Keyholders");
  }

  fireEvent.click(screen.getByRole("img", { name: "menu" }));
  fireEvent.click(await screen.findByRole("button", { name: "Settings" }));
  expect(rootRoutes()).toEqual(["AppStack", "Keyholders", "MoreStack"]);
  expect(currentRoute()).toBe("Settings");
});

test("the sign-in has a back button within its screens, and a button that closes them all", async () => {
  openApp();
  open("AuthStack");
  expect(await screen.findByText("Log In")).toBeTruthy();
  expect(screen.queryByRole("button", { name: "go back" })).toBeNull();
  open("SocialLink");
  fireEvent.click(screen.getByRole("button", { name: "go back" }));
  expect(currentRoute()).toBe("Login");

  open("ResetPassword", { uid: "u1", fptoken: "t1" });
  expect(container.getCurrentRoute()?.params).toEqual({ uid: "u1", fptoken: "t1" });
  fireEvent.click(screen.getByRole("button", { name: "Close Screen" }));
  expect(rootRoutes()).toEqual(["AppStack"]);
});

const remembered = async (key: string) => (key === "AZURE_AUTH_USER_ID" ? "guest" : null);
const nobody = async () => null;
const yes = async () => true;
const no = async () => false;

test.each([
  [
    "an unknown guest gets the silent sign-in",
    { getFromLocalStorage: nobody, isBiometricsEnabled: yes },
    {},
    1,
  ],
  [
    "a remembered guest with biometrics is asked for them",
    { getFromLocalStorage: remembered, isBiometricsEnabled: yes },
    {},
    0,
  ],
  [
    "a remembered guest without biometrics gets the silent sign-in",
    { getFromLocalStorage: remembered, isBiometricsEnabled: no },
    {},
    1,
  ],
  [
    "a setting skips the biometrics",
    { getFromLocalStorage: remembered, isBiometricsEnabled: yes },
    { BYPASS_BIOMETRIC_AUTH_FOR_SAVED_CREDS: "true" },
    1,
  ],
])("at the start, %s", async (_, platform, environment, silentSignIns) => {
  replaceEnvProps(environment);
  const stopTrace = vi.fn(async () => {});
  const performBiometricAuthentication = vi.fn(() => new Promise<boolean>(() => {}));
  const { trySilentLogin } = openApp("PQ", {
    ...platform,
    stopTrace,
    performBiometricAuthentication,
  });
  await waitFor(() => {
    expect(trySilentLogin).toHaveBeenCalledTimes(silentSignIns);
    expect(performBiometricAuthentication).toHaveBeenCalledTimes(1 - silentSignIns);
  });
  expect(stopTrace).toHaveBeenCalledWith("app_startup");
});

test("a guest who has just signed in isn't signed in again", async () => {
  const { store, trySilentLogin } = openApp();
  await waitFor(() => expect(trySilentLogin).toHaveBeenCalledOnce());
  const stopTrace = vi.spyOn(store.platformUtil, "stopTrace");
  act(() =>
    runInAction(() => {
      store.user.userProfile = { userId: "u1" } as UserProfile;
      store.user.isAuthenticated = true;
    }),
  );
  await waitFor(() => expect(stopTrace).toHaveBeenCalled());
  expect(trySilentLogin).toHaveBeenCalledOnce();
});
