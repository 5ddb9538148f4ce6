import type { ReactNode } from "react";
import { CartIcon } from "vornix/features/cart/view/cart-icon/cart-icon";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { CustomMobileHeader } from "vornix/widgets/headers/custom-mobile-header";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { openRoute } from "../../../navigation/open-route";
import { HeaderTitle } from "./header-title";
import { leaveAccount, type MorePlace } from "./leave-account";

export interface MoreHeaderProps extends MorePlace {
  heading: string;
  /** Shows the cart button. */
  showRightIcon?: boolean;
  /** Replaces the cart button. */
  rightIconOverride?: ReactNode;
  onLeftIconPress?: () => void;
}

export function MoreHeader(props: MoreHeaderProps) {
  const { navigation, heading, rightIconOverride, onLeftIconPress } = props;
  const cart = props.showRightIcon && (
    <TrackComp dataLinkInfo="my account profile|cart">
      <Pressable
        accessibilityRole="button"
        hitSlop={8}
        onPress={() => openRoute(navigation, "Cart")}
      >
        <CartIcon />
      </Pressable>
    </TrackComp>
  );
  return (
    <CustomMobileHeader
      fromMenu
      leftIcon={
        <BrandIcon
          alt={t("accessibility.button.more_stack_header_back_button", "back")}
          height={24}
          iconName="arrow-left"
          width={24}
        />
      }
      onLeftIconPress={() => leaveAccount(props, onLeftIconPress)}
      rightIcon={rightIconOverride ?? cart}
      title={<HeaderTitle>{heading}</HeaderTitle>}
    />
  );
}
