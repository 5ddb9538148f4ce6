import type { IconName } from "vornix/assets/icon-names";
import { CustomMobileHeader } from "vornix/widgets/headers/custom-mobile-header";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { openRoute } from "../../../navigation/open-route";
import { BackIcon } from "./back-icon";
import type { HeaderProps } from "./header-props";
import { HeaderTitle } from "./header-title";

export interface CommonHeaderProps extends HeaderProps {
  title: string;
  /** The icon of a button that opens the home screen. */
  rightIcon?: IconName;
  /** The back arrow opens the home screen instead of going back. */
  takeToHomeScreen?: boolean;
}

export function CommonHeader(props: CommonHeaderProps) {
  const { navigation, title, rightIcon, takeToHomeScreen = false } = props;
  const goHome = () => openRoute(navigation, "Home");
  return (
    <CustomMobileHeader
      fromMenu
      leftIcon={<BackIcon />}
      onLeftIconPress={takeToHomeScreen ? goHome : () => navigation.goBack()}
      onRightIconPress={goHome}
      rightIcon={
        rightIcon && (
          <BrandIcon alt="home" fill="role.onHeader" height={24} iconName={rightIcon} width={24} />
        )
      }
      title={<HeaderTitle>{title}</HeaderTitle>}
    />
  );
}
