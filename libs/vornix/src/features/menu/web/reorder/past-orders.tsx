import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { ScrollToTop } from "vornix/widgets/scrollers/scroll-to-top";
import { useMenuWidth } from "../../browse/cards/use-menu-width";
import { DishRow } from "../dish-row";
import { PreviousOrder } from "./previous-order";
import { SectionHeader, SubSectionHeader } from "./section-headers";

/** The guest's past orders, below the dishes that the guest often orders. */
export const PastOrders = observer(function PastOrders() {
  const { menuListModel, orderHistoryModel } = useMenuList();
  const { recentOrder, previousOrders = [], expiryTime } = orderHistoryModel;
  const { frequentlyOrderedItems } = menuListModel;
  return (
    <Box alignSelf="center" px={{ base: 4, md: 0 }} width={useMenuWidth()}>
      {frequentlyOrderedItems.length > 0 && (
        <>
          <SectionHeader sectionName="Frequently Ordered Items" />
          <Box mx={{ base: -4, md: 0 }} pt={3}>
            <DishRow from="frequently-order" items={frequentlyOrderedItems} />
          </Box>
        </>
      )}
      <SectionHeader sectionName="Order history" />
      {recentOrder && (
        <>
          <SubSectionHeader subCategoryName="Your Recent Order" />
          <PreviousOrder isDefaultExpanded key={recentOrder.orderId} order={recentOrder} />
        </>
      )}
      {previousOrders.length > 0 && <SubSectionHeader subCategoryName="Your Previous Orders" />}
      {previousOrders.map((order) => (
        <PreviousOrder key={order.orderId} order={order} />
      ))}
      <Text color="themeGrey" fontSize={12} pb={4} textAlign="center">
        {`Order history limited to ${expiryTime}`}
      </Text>
      <ScrollToTop />
    </Box>
  );
});
