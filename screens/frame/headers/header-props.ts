import type { Navigator } from "../../../navigation/open-route";

/** The props that each header gets from its screen. */
export interface HeaderProps {
  navigation: Navigator;
}
