import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { noOnlineOrders, takesOnlineOrders } from "vornix/features/restaurants/online-orders";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Tooltip } from "vornix/ui/overlay/tooltip";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import type { ItemPlace } from "../place";

interface AddToCartButtonProps {
  price?: number;
  onPress: () => void;
  isUnavailable?: boolean;
  isAlcohol?: boolean;
  isDineInOnly?: boolean;
  isAdvanceOrderingProduct?: boolean;
  isDineinOrder?: boolean;
  showPrice?: boolean;
  orderType?: ItemPlace;
}

/** The button that adds the dish to the cart, or saves the changes to a dish in the cart. */
export const AddToCartButton = observer(function AddToCartButton(props: AddToCartButtonProps) {
  const { price = 0, onPress, orderType, isAlcohol, isDineInOnly } = props;
  const { platformUtil } = useStore();
  const { menuListModel, orderSettingsModel } = useMenuList();
  const isOnline = takesOnlineOrders(orderSettingsModel.currentRestaurant);
  const isGone = Boolean(props.isUnavailable && !props.isAdvanceOrderingProduct);
  const isEdit = orderType === "edit-cart";
  const label = isEdit ? "Save Changes" : "Add to cart";
  const ownLabel = !isEdit && props.isDineinOrder ? t("dipo_add_to_cart_label", label) : label;
  const cost = props.showPrice && Number(price.toFixed(2)) > 0 && price;
  const flags = {
    isUnavailable: isOnline ? isGone || isDineInOnly : props.isUnavailable || isDineInOnly,
    isMacOS: platformUtil.platformDetails().os === "MacOS",
  };
  const button = (
    <TrackComp dataLinkInfo={`add to cart button | ${label}`}>
      <Button
        isDisabled={!isOnline || isAlcohol || isGone || isDineInOnly}
        minHeight="48px"
        onPress={onPress}
        px={2}
        py={0}
        variant="addToCartSolidButton"
        {...flags}
      >
        <HStack alignItems="center" flexShrink={1} space={2}>
          {cost ? (
            <>
              <Text variant="addToCardButtonPriceText">
                {isOnline ? menuListModel.showFormattedPrice(cost) : `$${cost.toFixed(2)}`}
              </Text>
              <Box bg="white" height="22px" opacity={0.5} width="1px" />
            </>
          ) : null}
          <Text
            flexShrink={1}
            textAlign="center"
            textTransform="uppercase"
            variant="addToCardButtonText"
          >
            {ownLabel}
          </Text>
        </HStack>
      </Button>
    </TrackComp>
  );
  if (isOnline) return button;
  return (
    <Tooltip hasArrow label={noOnlineOrders()} openDelay={100}>
      <Box pointerEvents="none">{button}</Box>
    </Tooltip>
  );
});
