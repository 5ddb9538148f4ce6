import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Center } from "vornix/ui/elements/center";
import { Spinner } from "vornix/ui/elements/spinner";
import { TryAgain } from "vornix/widgets/small/try-again";

interface NoOrderProps {
  orderNumber?: string;
  isCurbside: boolean;
}

/** Shown instead of an order that hasn't loaded: a spinner, or an error with a button to retry. */
export const NoOrder = observer(function NoOrder({ orderNumber, isCurbside }: NoOrderProps) {
  const { curbside } = useStore();
  const menuList = useMenuList();
  const { isIndividualOrderHistoryItemLoading, userProfileOrders } = menuList.orderHistoryModel;
  if (isIndividualOrderHistoryItemLoading) {
    return (
      <Center flex={1}>
        <Spinner color="primary.100" size="lg" />
      </Center>
    );
  }
  function load() {
    if (isCurbside) return curbside && inBackground(curbside.fetchCurbsideCheckSummary());
    const order = userProfileOrders.find((each) => each.orderNumber === orderNumber);
    if (order) inBackground(menuList.getAndSetOrderHistoryItemSummary(order.orderId));
  }
  return (
    <TryAgain
      onTryAgain={load}
      text="Nothing has happened to it. Please try once more."
      title="We can't show this order"
    />
  );
});
