import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { HStack } from "vornix/ui/elements/stack";
import { BrandBackdrop } from "vornix/widgets/brand/brand-backdrop";
import { IconButton } from "vornix/widgets/small/icon-button";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { CartItemLocationSettings } from "./cart-item-location-settings";

interface MiniCartHeaderProps {
  onClosePress: () => void;
  /** Called when the guest presses the order's type. */
  onPress: () => void;
}

export const MiniCartHeader = observer(function MiniCartHeader(props: MiniCartHeaderProps) {
  const { appAttributes } = useStore().common;
  const isOnDark = appAttributes?.concept?.conceptCode === "DZ";
  return (
    <HStack
      alignItems="center"
      bg="headerBackgroundTop"
      borderBottomWidth={1}
      borderColor="themeSectionSeparator"
      minHeight={{ base: "77px", md: "91px" }}
      px={4}
      py={2}
      space={2}
    >
      <BrandBackdrop fileName="cart-header-bg" resizeMode="repeat" />
      <CartItemLocationSettings onPress={props.onPress} />
      <TrackComp dataLinkInfo="cart | close icon">
        <IconButton
          iconColor="pageHeaderText"
          iconName={isOnDark ? "white-cross" : "close-icon-black"}
          iconSize={25}
          label={t("accessibility.button.mini_cart_close", "Close the cart")}
          onPress={props.onClosePress}
        />
      </TrackComp>
    </HStack>
  );
});
