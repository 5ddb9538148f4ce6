import { useCallback, useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";

/**
 * Loads the current order's cart if it hasn't loaded, and reports the cart view to analytics. Call
 * it in an observer.
 */
export function useCartLoad() {
  const { orderID } = useStore().common;
  const menuList = useMenuList();
  const [isLoading, setIsLoading] = useState(() => !menuList.cartModel.orderId && Boolean(orderID));
  const load = useCallback(async () => {
    setIsLoading(true);
    await menuList.callOrderDetailsOnCartOprn();
    setIsLoading(false);
  }, [menuList]);

  useEffect(() => {
    if (orderID && !menuList.cartModel.orderId) inBackground(load());
  }, [load, menuList, orderID]);
  useEffect(() => menuList.dispatchCartViewEvent(), [menuList]);
  return { isLoading, load };
}
