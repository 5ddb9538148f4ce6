import type { ReactNode } from "react";
import { CartIcon } from "vornix/features/cart/view/cart-icon/cart-icon";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { CustomMobileHeader } from "vornix/widgets/headers/custom-mobile-header";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { type Navigator, openRoute } from "../../../navigation/open-route";
import { readParam } from "../../../navigation/route-params";
import { HeaderTitle } from "./header-title";

export interface MoreHeaderProps {
  navigation: Navigator & { popTo(route: string): void };
  heading: string;
  /** The way to the cart. */
  showRightIcon?: boolean;
  /** Stands in the cart's place. */
  rightIconOverride?: ReactNode;
  /** Of the screen below, which other screens may have opened and want back. */
  route?: { params?: object };
  onLeftIconPress?: () => void;
}

const openers: Record<string, string | undefined> = {
  Homescreen: "Home",
  JoinWaitlist: "JoinWaitlist",
};

/** The header of the account's screens, and of some others. */
export function MoreHeader(props: MoreHeaderProps) {
  const { navigation, heading, rightIconOverride, route, onLeftIconPress } = props;

  const goBack = () => {
    const opener = readParam(route?.params, "NavigatedFrom", 0);
    if (typeof opener !== "string") return (onLeftIconPress ?? navigation.goBack)();
    // Nothing of the visit stays in the More tab.
    navigation.popTo("Profile");
    const origin = openers[opener];
    if (origin) openRoute(navigation, origin);
  };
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
      onLeftIconPress={goBack}
      rightIcon={rightIconOverride ?? cart}
      title={<HeaderTitle>{heading}</HeaderTitle>}
    />
  );
}
