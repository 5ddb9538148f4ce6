import { observer } from "mobx-react-lite";
import { useWindowDimensions } from "react-native";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { FlatList } from "vornix/ui/elements/flat-list";
import { Text } from "vornix/ui/elements/text";
import type { ReorderRecord } from "../../orders/history/reorder-items";
import { RecentOrdersListItem } from "./recent-orders-list-item";

/** What the guest had last time, to have it again. */
export const RecentOrders = observer(function RecentOrders() {
  const menuList = useMenuList();
  const { userProfileOrders, orderHistoryForReorder: orders = [] } = menuList.orderHistoryModel;
  const { width } = useWindowDimensions();
  if (!userProfileOrders.length || !orders.length) return null;
  const isOne = userProfileOrders.length === 1;
  async function addToCart(orderId: string) {
    await menuList.getAndSetOrderHistoryForReorder(orderId);
    await menuList.reOrderAddAllToCart(orderId);
  }
  const isLocationSelected = Boolean(menuList.restaurantId);
  const drawOrder = (order: ReorderRecord) => (
    <RecentOrdersListItem
      addToCartAction={() => addToCart(order.orderId)}
      isLocationSelected={isLocationSelected}
      previousOrder={order}
      width={isOne ? undefined : `${width - 70}px`}
    />
  );
  return (
    <Box pt={4}>
      <Text
        color="recentOrderTextColor"
        fontSize={18}
        mb={2}
        px={5}
        role="heading"
        variant="sectionHeaderText"
      >
        {isOne ? "Recent Order" : "Recent Orders"}
      </Text>
      {isOne ? (
        <Box px={5}>{drawOrder(orders[0])}</Box>
      ) : (
        <FlatList
          contentContainerStyle={{ gap: 12, paddingHorizontal: 20, paddingVertical: 4 }}
          data={orders}
          extraData={isLocationSelected}
          horizontal
          initialNumToRender={2}
          keyExtractor={(order) => order.orderId}
          renderItem={({ item }) => drawOrder(item)}
          showsHorizontalScrollIndicator={false}
        />
      )}
    </Box>
  );
});
