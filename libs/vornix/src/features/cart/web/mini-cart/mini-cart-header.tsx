import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { BrandBackdrop } from "vornix/widgets/brand/brand-backdrop";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { CartItemLocationSettings } from "./cart-item-location-settings";

interface MiniCartHeaderProps {
  onClosePress: () => void;
  /** The guest wants another time. */
  onPress: () => void;
}

/** Above the cart: what kind of order it is, when and where. */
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
        <Pressable
          accessibilityLabel={t("accessibility.button.mini_cart_close", "Close the cart")}
          accessibilityRole="button"
          alignItems="center"
          boxSize="44px"
          justifyContent="center"
          onPress={props.onClosePress}
        >
          <BrandIcon
            alt="CloseIcon"
            fill="pageHeaderText"
            height={25}
            iconName={isOnDark ? "white-cross" : "close-icon-black"}
            width={25}
          />
        </Pressable>
      </TrackComp>
    </HStack>
  );
});
