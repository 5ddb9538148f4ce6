import { observer } from "mobx-react-lite";
import { useEffect, useRef } from "react";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import type { ReorderRecord } from "vornix/features/orders/history/reorder-items";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { BrandBackdrop } from "vornix/widgets/brand/brand-backdrop";
import { LongList, type LongListRef } from "vornix/widgets/scrollers/long-list";
import { FrequentlyOrderedItems } from "./frequently-ordered-items";
import { ReOrderOption } from "./re-order-option";
import { EmptyScreen, UnauthenticatedView } from "./reorder-prompts";
import { ReorderTitle } from "./reorder-title";

/** The app's page with the guest's past orders. */
export const Reorder = observer(function Reorder() {
  const { user } = useStore();
  const { menuListModel, orderHistoryModel } = useMenuList();
  const hasOrders = orderHistoryModel.userProfileOrders.length > 0;
  return (
    <Box bg="guestPicksBgColor" flex={1}>
      {menuListModel.showBgCoverImage && <BrandBackdrop fileName="cover-bg-img" />}
      {hasOrders ? <PastOrders /> : user.isLoggedIn ? <EmptyScreen /> : <UnauthenticatedView />}
    </Box>
  );
});

const idOf = ({ orderId }: ReorderRecord) => orderId;

const drawOrder = ({ item }: { item: ReorderRecord }) => (
  <Box pb={4} px={4}>
    <ReOrderOption data={item} showWantToReorderText={false} />
  </Box>
);

const PastOrders = observer(() => {
  const { orderHistoryModel } = useMenuList();
  const { previousOrders = [], selectedOrderId, expiryTime } = orderHistoryModel;
  const list = useRef<LongListRef>(null);
  const selected = previousOrders.findIndex(({ orderId }) => orderId === selectedOrderId);
  useEffect(() => {
    if (selected < 0) return;
    // Wait until the order's card has begun to expand.
    const timer = setTimeout(async () => {
      await list.current?.scrollToIndex({ index: selected });
      orderHistoryModel.selectedOrderId = "";
    }, 300);
    return () => clearTimeout(timer);
  }, [selected, orderHistoryModel]);
  return (
    <LongList
      data={previousOrders}
      estimatedItemSize={180}
      keyExtractor={idOf}
      ListFooterComponent={
        <Box alignItems="center" pb={8} pt={2}>
          <Text color="themeGrey" fontSize={12}>
            {`Order history limited to ${expiryTime}`}
          </Text>
        </Box>
      }
      ListHeaderComponent={Head}
      ref={list}
      renderItem={drawOrder}
      showsVerticalScrollIndicator={false}
    />
  );
});

const Head = observer(() => {
  const { menuListModel, orderHistoryModel } = useMenuList();
  const { recentOrder, previousOrders } = orderHistoryModel;
  const { frequentlyOrderedItems } = menuListModel;
  return (
    <Box px={4}>
      {recentOrder && (
        <>
          <ReorderTitle>{"YOUR RECENT ORDER"}</ReorderTitle>
          <ReOrderOption data={recentOrder} showExpandedInitially showWantToReorderText={false} />
        </>
      )}
      {frequentlyOrderedItems.length > 0 && (
        <FrequentlyOrderedItems frequentlyOrderedItems={frequentlyOrderedItems} />
      )}
      {previousOrders?.length ? <ReorderTitle>{"YOUR PREVIOUS ORDERS"}</ReorderTitle> : null}
    </Box>
  );
});
