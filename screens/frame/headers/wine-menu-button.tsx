import { Pressable } from "vornix/ui/elements/pressable";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { type Navigator, openRoute } from "../../../navigation/open-route";
import type { HeaderProps } from "./header-props";

/** Opens the More menu above a wine screen, with additional rows. */
export const openWineMenu = (navigation: Navigator) =>
  openRoute(navigation, "MoreStack", { screen: "Profile", params: { fromWineScreen: true } });

export const MenuIcon = () => <BrandIcon alt="menu" height={24} iconName="hamburger" width={24} />;

export const HamburgerRightIcon = ({ navigation }: HeaderProps) => (
  <Pressable accessibilityRole="button" hitSlop={10} onPress={() => openWineMenu(navigation)}>
    <MenuIcon />
  </Pressable>
);
