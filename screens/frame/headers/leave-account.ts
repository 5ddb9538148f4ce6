import { type Navigator, openRoute } from "../../../navigation/open-route";
import { readParam } from "../../../navigation/route-params";
import type { RouteName } from "../../../navigation/routes";
import type { Route } from "../../../navigation/screen-params";

export interface MorePlace {
  navigation: Navigator & { popTo(route: string): void };
  route?: Route<"MyAccount">;
}

const routesByOpener: Record<string, RouteName | undefined> = {
  Homescreen: "Home",
  JoinWaitlist: "JoinWaitlist",
};

/** Goes back, or to the screen that opened the account. */
export function leaveAccount({ navigation, route }: MorePlace, goBack = navigation.goBack) {
  const opener = readParam(route?.params, "NavigatedFrom", 0);
  if (typeof opener !== "string") return goBack();
  navigation.popTo("Profile");
  const origin = routesByOpener[opener];
  if (origin) openRoute(navigation, origin);
}
