import type { Navigator } from "../../../navigation/open-route";

/** What every header gets of the screen below it. */
export interface HeaderProps {
  navigation: Navigator;
}
