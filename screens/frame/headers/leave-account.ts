import { type Navigator, openRoute } from "../../../navigation/open-route";
import { readParam } from "../../../navigation/route-params";

export interface MorePlace {
  navigation: Navigator & { popTo(route: string): void };
  /** Other screens may have opened this one, and want the guest back. */
  route?: { params?: object };
}

const openers: Record<string, string | undefined> = {
  Homescreen: "Home",
  JoinWaitlist: "JoinWaitlist",
};

/** Leads back to where the guest came from. Nothing of a visit from elsewhere stays in the tab. */
export function leaveAccount({ navigation, route }: MorePlace, goBack = navigation.goBack) {
  const opener = readParam(route?.params, "NavigatedFrom", 0);
  if (typeof opener !== "string") return goBack();
  navigation.popTo("Profile");
  const origin = openers[opener];
  if (origin) openRoute(navigation, origin);
}
