import { CustomMobileHeader } from "vornix/widgets/headers/custom-mobile-header";
import type { HeaderProps } from "./header-props";
import { HeaderTitle } from "./header-title";
import { MenuIcon, openWineMenu } from "./wine-menu-button";

interface NoBackHeaderProps extends HeaderProps {
  title: string;
}

export const NoBackHeader = ({ navigation, title }: NoBackHeaderProps) => (
  <CustomMobileHeader
    fromMenu
    onRightIconPress={() => openWineMenu(navigation)}
    rightIcon={<MenuIcon />}
    title={<HeaderTitle color="reservationHeaderTitleColor">{title}</HeaderTitle>}
  />
);
