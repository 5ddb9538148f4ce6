import { useCallback, useEffect, useState } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";

/**
 * The state of an expandable past order, and callbacks to load its dishes and to add them all. Call
 * it in an observer.
 */
export function usePastOrder(orderId: string, opensFirst: boolean) {
  const menuList = useMenuList();
  const { orderHistoryForReorder: orders, selectedOrderId } = menuList.orderHistoryModel;
  const isKnown = Boolean(orders?.find((each) => each.orderId === orderId)?.isOrderAlreadyDecoded);
  const [isOpen, setIsOpen] = useState(opensFirst);
  const [isFailed, setIsFailed] = useState(false);
  const [isAdding, setIsAdding] = useState(false);
  const load = useCallback(async () => {
    setIsFailed(false);
    await ignoreFailure(menuList.getAndSetOrderHistoryForReorder(orderId));
    const orders = menuList.orderHistoryModel.orderHistoryForReorder;
    const order = orders?.find((each) => each.orderId === orderId);
    const isLoaded = Boolean(order?.isOrderAlreadyDecoded);
    setIsFailed(!isLoaded);
    return isLoaded;
  }, [menuList, orderId]);

  // Another page may have selected an order to show.
  useEffect(() => {
    if (selectedOrderId === orderId) setIsOpen(true);
    else if (selectedOrderId && !opensFirst) setIsOpen(false);
  }, [selectedOrderId, orderId, opensFirst]);
  useEffect(() => {
    // When the list of orders reloads, the dishes must load again.
    if (isOpen && !isKnown) void load();
  }, [isOpen, isKnown, load]);

  async function addAll() {
    if (isAdding) return;
    setIsAdding(true);
    setIsOpen(true);
    if (await load()) await ignoreFailure(menuList.reOrderAddAllToCart(orderId));
    setIsAdding(false);
  }
  return { isOpen, setIsOpen, isFailed, load, isAdding, addAll };
}
