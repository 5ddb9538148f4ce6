import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { siteAddress } from "vornix/features/menu/site-address";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { View } from "vornix/ui/elements/view";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { ImagesStack } from "vornix/widgets/media/images-stack";
import { cardShadow } from "../card-shadow";

interface OrderHistoryItemCardProps {
  orderId: string;
  orderNumber?: string;
  orderPrice: string;
  /** The date and time of the pickup or delivery, formatted for display. */
  pickupDate: string;
  pickupTime: string;
  restaurantName?: string;
  submittedDate?: number;
  /** The URLs or paths of the dishes' pictures. */
  imagesStack: string[];
  orderTitle: string;
}

/** An order in the history. A press opens its details. */
export const OrderHistoryItemCard = observer(function OrderHistoryItemCard(
  props: OrderHistoryItemCardProps,
) {
  const { orderNumber, pickupDate, pickupTime, imagesStack, orderTitle } = props;
  const { menuListModel } = useMenuList();
  const open = useOpenOrder(props);
  const size = useIsNarrow()
    ? { height: "44px", width: "47px" }
    : { height: "65px", width: "70px" };
  return (
    <Pressable _pressed={{ opacity: 0.7 }} accessibilityRole="button" onPress={open}>
      <View style={cardShadow} variant="myAccount_orderHistoryCard_container">
        <Box p={4} space={1}>
          <HStack justifyContent="space-between" space={3}>
            <Text flexShrink={1} variant="myAccount_orderHistoryItem_orderNumber">
              {`Order# ${orderNumber}`}
            </Text>
            <Text variant="myAccount_orderHistoryItem_orderPrice">
              {menuListModel.showFormattedPrice(props.orderPrice)}
            </Text>
          </HStack>
          <Text variant="myAccount_orderHistoryItem_pickpDate">{`${pickupDate} | ${pickupTime}`}</Text>
        </Box>
        <Divider bg="recentOrderDividerBg" />
        <HStack alignItems="center" minH="60px" p={4} space={4}>
          {menuListModel.isImageDisplayed && imagesStack.length > 0 && (
            <ImagesStack
              imageBorderRadius={6}
              imagesArray={imagesStack.map(siteAddress)}
              isURL
              {...size}
            />
          )}
          <Text flex={1} variant="myAccount_orderHistoryItem_orderTitle">
            {orderTitle}
          </Text>
        </HStack>
      </View>
    </Pressable>
  );
});

function useOpenOrder(order: OrderHistoryItemCardProps) {
  const { platformUtil, user } = useStore();
  const menuList = useMenuList();
  const isPhoneApp = useIsPhoneApp();
  const { userProfileModel: model } = user;
  const { orderId, orderNumber, restaurantName, submittedDate } = order;
  return () => {
    inBackground(menuList.getAndSetOrderHistoryItemSummary(orderId));
    model.setOrderHistoryDetails({ orderNumber, restaurantName, submittedDate });
    if (!isPhoneApp) return model.setShowOrderHistoryDescriptionModal(true);
    platformUtil.navigateToRoute("OrderHistoryDetails", [
      { name: "orderNumber", value: orderNumber },
      { name: "restaurantName", value: restaurantName },
    ]);
  };
}
