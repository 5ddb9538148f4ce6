import { when } from "mobx";
import { observer } from "mobx-react-lite";
import { useWindowDimensions } from "react-native";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import type { ReorderRecord } from "vornix/features/orders/history/reorder-items";
import { knownOrderRestaurant } from "vornix/features/restaurants/restaurant-of-order";
import { handle } from "vornix/foundation/handle";
import { Box } from "vornix/ui/elements/box";
import { FlatList } from "vornix/ui/elements/flat-list";
import { Text } from "vornix/ui/elements/text";
import { RecentOrdersListItem } from "./recent-orders-list-item";

/** The longest wait for the restaurant and its menu, in milliseconds. */
const longestWait = 10_000;

export const RecentOrders = observer(function RecentOrders() {
  const root = useStore();
  const menuList = useMenuList();
  const { userProfileOrders, orderHistoryForReorder: orders = [] } = menuList.orderHistoryModel;
  const { width } = useWindowDimensions();
  // Until the profile has loaded, the phone may not have recognised the guest.
  const isUnknown = root.user.isLoggedIn && !root.user.userProfile;
  if (isUnknown || !userProfileOrders.length || !orders.length) return null;
  const isOne = userProfileOrders.length === 1;
  const isReady = () => Boolean(menuList.restaurantId) && !menuList.loading.menuList;
  async function addToCart(orderId: string) {
    await handle(when(isReady, { timeout: longestWait }));
    await menuList.getAndSetOrderHistoryForReorder(orderId);
    await menuList.reOrderAddAllToCart(orderId);
  }
  const isLocationSelected = knownOrderRestaurant(root) !== null;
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
