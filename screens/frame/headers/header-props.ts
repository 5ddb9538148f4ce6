import type { Navigator } from "../../../navigation/open-route";

export interface HeaderProps {
  navigation: Navigator;
}
