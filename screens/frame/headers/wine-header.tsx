import { CustomMobileHeader } from "vornix/widgets/headers/custom-mobile-header";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import type { HeaderProps } from "./header-props";
import { HeaderTitle } from "./header-title";
import { openWineMenu } from "./wine-menu-button";

interface WineHeaderProps extends HeaderProps {
  title: string;
  showRightIcon?: boolean;
  /** Leaves out the back arrow, and turns the menu button into a close button. */
  showInfoOnly?: boolean;
  /** Called when the back arrow is pressed. By default, the arrow goes back. */
  onPress?: () => void;
}

const color = "wineListHeaderTextColor";
const back = (
  <BrandIcon alt="back" fill={color} height={24} iconName="left-arrow-white" width={24} />
);
const closeIcon = (
  <BrandIcon alt="close" fill={color} height={20} iconName="close-icon-faded" width={20} />
);
const menu = <BrandIcon alt="menu" fill={color} height={24} iconName="hamburger-menu" width={24} />;

/** The header of the wine list's and the wine locker's screens. */
export function WineHeader(props: WineHeaderProps) {
  const { title, navigation, showRightIcon, showInfoOnly } = props;
  const goBack = () => navigation.goBack();
  const right = showInfoOnly
    ? { rightIcon: closeIcon, onRightIconPress: goBack }
    : { rightIcon: menu, onRightIconPress: () => openWineMenu(navigation) };
  return (
    <CustomMobileHeader
      fromMenu
      leftIcon={showInfoOnly ? undefined : back}
      onLeftIconPress={props.onPress ?? goBack}
      {...(showRightIcon && right)}
      title={<HeaderTitle color={color}>{title}</HeaderTitle>}
    />
  );
}
