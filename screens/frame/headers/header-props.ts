import type { Navigator } from "../../../navigation/open-route";

/** The props of a screen's header. */
export interface HeaderProps {
  navigation: Navigator;
}
