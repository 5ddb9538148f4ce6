// @vitest-environment jsdom
import {
  createNavigationContainerRef,
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  NavigationContainer,
  type ParamListBase,
  StackRouter,
  TabRouter,
  useNavigationBuilder,
} from "@react-navigation/native";
import { act, cleanup, render } from "@testing-library/react";
import { afterEach, beforeEach, expect, test } from "vitest";
import { createAppUtil } from "../platform/app-util";
import { createMemoryDevice } from "../platform/device/memory-device";
import { type Navigator, openRoute, outermostNavigator } from "./open-route";
import type { RouteName } from "./routes";

// biome-ignore lint/suspicious/noExplicitAny: the type arguments don't matter here
type Options = DefaultNavigatorOptions<any, any, any, any, any, any>;

/** Creates a navigator that renders only its focused screen. */
const createNavigator = (router: typeof StackRouter | typeof TabRouter) =>
  createNavigatorFactory((options: Options) => {
    const { state, descriptors, NavigationContent } = useNavigationBuilder(
      router as typeof StackRouter,
      options,
    );
    return (
      <NavigationContent>{descriptors[state.routes[state.index].key].render()}</NavigationContent>
    );
  })();

const Root = createNavigator(StackRouter);
const Tabs = createNavigator(TabRouter);
const More = createNavigator(StackRouter);

const handles: Record<string, Navigator> = {};

const Screen = ({ navigation, route }: { navigation: unknown; route: { name: string } }) => {
  handles[route.name] = navigation as Navigator;
  return null;
};

const screens = (stack: typeof Root, names: string[]) =>
  names.map((name) => <stack.Screen key={name} name={name} component={Screen} />);

const MoreStack = () => <More.Navigator>{screens(More, ["Profile", "Settings"])}</More.Navigator>;

let tabs: string[];

const AppStack = () => (
  <Tabs.Navigator>
    {screens(Tabs, tabs)}
    <Tabs.Screen name="More" component={MoreStack} />
  </Tabs.Navigator>
);

const container = createNavigationContainerRef<ParamListBase>();
const outermost = outermostNavigator(container);

function draw(...ownTabs: string[]) {
  cleanup();
  tabs = ["Home", "MenuStack", ...ownTabs];
  render(
    <NavigationContainer ref={container}>
      <Root.Navigator>
        <Root.Screen name="AppStack" component={AppStack} />
        <Root.Screen name="MoreStack" component={MoreStack} />
        {screens(Root, ["Cart", "MenuDetails", "RestaurantDetails", "LocationsTopTabScreen"])}
      </Root.Navigator>
    </NavigationContainer>,
  );
}
beforeEach(() => draw("Location"));
afterEach(cleanup);

const open = (from: string | null, name: RouteName, params?: object) =>
  act(() => openRoute(from ? handles[from] : outermost, name, params));

interface OpenState {
  type?: string;
  index?: number;
  routes: { name: string; state?: OpenState }[];
}

/** The open routes, from the root stack inwards: "AppStack Cart" or "AppStack > More > Profile". */
function openRoutes(state: OpenState | undefined = container.getRootState()): string {
  const { routes, index = 0, type } = state ?? { routes: [] };
  const names = type === "tab" ? routes[index].name : routes.map(({ name }) => name).join(" ");
  const inner = routes[index].state;
  return inner ? `${names} > ${openRoutes(inner)}` : names;
}

test("opens a screen of another navigator by its name, and closes the screens above it", () => {
  open(null, "Cart");
  open("Cart", "Settings");
  expect(openRoutes()).toBe("AppStack > More > Settings");
  open("Settings", "Home");
  expect(openRoutes()).toBe("AppStack > Home");
});

test("returns to an open route with new parameters and closes the screens above it", () => {
  const chosen = () => {};
  open(null, "RestaurantDetails", { restaurantNumber: 1001 });
  open(null, "MenuDetails");
  open(null, "Cart");
  open("Cart", "RestaurantDetails", [{ name: "onRestaurantSelect", value: chosen }]);
  expect(openRoutes()).toBe("AppStack RestaurantDetails");
  expect(container.getCurrentRoute()?.params).toEqual([
    { name: "onRestaurantSelect", value: chosen },
  ]);
});

test("a menu above the tabs opens its own screens", () => {
  open(null, "MoreStack");
  open("Profile", "Settings");
  expect(openRoutes()).toBe("AppStack MoreStack > Profile Settings");
});

test("route names that the brand doesn't have do nothing", () => {
  for (const name of ["WineListLocation", "ReservationsWithTopTabs"] as const) open(null, name);
  expect(openRoutes()).toBe("AppStack > Home");
});

test("the restaurants open on a screen of their own if the brand has no tab for them", () => {
  open(null, "Location");
  expect(openRoutes()).toBe("AppStack > Location");
  draw("ReservationsWithTopTabs");
  open(null, "Location");
  expect(openRoutes()).toBe("AppStack LocationsTopTabScreen");
});

test("the stores navigate by paths of the web pages", () => {
  const bridge = createAppUtil(createMemoryDevice());
  bridge.navigateToRoute("/Cart");
  bridge.goBack();
  expect(bridge.navHistory()).toBeUndefined();

  act(() => bridge.setNavigationProp(outermost));
  expect(bridge.navHistory()?.name).toBe("Cart");
  act(() => bridge.goBack());
  const go = (path: string, params?: { name: string; value: unknown }[]) =>
    act(() => bridge.navigateToRoute(path, params));
  go("/menu", [{ name: "dineInObj", value: "{}" }]);
  expect(container.getCurrentRoute()).toMatchObject({
    name: "MenuStack",
    params: [{ name: "dineInObj", value: "{}" }],
  });
  for (const path of ["/menu/", "/Menu", "/Login", "constructor"]) go(path);
  expect(openRoutes()).toBe("AppStack > MenuStack");

  go("/Cart");
  expect(bridge.navHistory()?.name).toBe("Cart");
  act(() => bridge.goBack());
  expect(bridge.navHistory()?.name).toBe("AppStack");
});
