import { observer } from "mobx-react-lite";
import { InfoTip } from "vornix/features/cart/view/footer/info-tip";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";

/** Says how much a catering order lacks to qualify for delivery, or that it qualifies. */
export const CateringDeliveryMinimumMessage = observer(function CateringDeliveryMinimumMessage() {
  const { cartModel, menuListModel } = useMenuList();
  const { deliveryOrderCartHeaderMessage: message, minDeliveryAmmount } = cartModel;
  if (!message || menuListModel.orderType !== ORDER_TYPES.CATERING_DELIVERY) return null;
  return (
    <HStack alignItems="center" bg="role.dark" justifyContent="center" px={4} py={3} space={2}>
      <Text color="white" flexShrink={1}>
        {message}
      </Text>
      {!cartModel.isOrderQualifiedForCateringDelivery && (
        <InfoTip
          isWhite
          label={`Minimum of $${minDeliveryAmmount} of items needed to\nqualify for delivery.`}
        />
      )}
    </HStack>
  );
});
