import { compareStructural, reaction, when } from "mobx";
import { useEffect, useRef, useState } from "react";
import type { CommerceOrder } from "vornix/api/types/order-types";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { hasOrderMoved } from "vornix/features/checkout/start/moved-order";
import { startServerCheckout } from "vornix/features/ordering/checkout/begin-checkout";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { inBackground } from "vornix/foundation/guards/in-background";
import { useLatest } from "vornix/ui/elements/use-latest";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";

/** The order's restaurant, and the one that it is being moved to. */
function restaurantsOf({ menuList, user }: Root) {
  const present = user.sessionDetails?.restaurantDetails?.restaurantNumber;
  const next = menuList?.orderSettingsModel.resturantSelectedForChangeNumber;
  return [present, next ?? present].join();
}

/** The order's restaurant and type. If they change, the page is outdated. */
export const placeOf = (root: Root) =>
  [restaurantsOf(root), root.user.sessionDetails?.orderContext?.orderTypeValue].join();

const dishesOf = (order?: CommerceOrder | null) =>
  order?.commerceItems?.map(({ id, quantity }) => `${quantity} ${id}`).join();

interface CheckoutPage {
  /** Returns the open order that the page shows, if there is one. */
  order: () => CommerceOrder | null | undefined;
  reload: () => Promise<unknown>;
}

/**
 * A link can open a screen over the checkout, on which the guest can change the order. When the
 * checkout is back in front, it reloads changed dishes. If the cart is empty, or if the restaurant,
 * the type of order or the address has changed, it opens the cart instead.
 *
 * `note` remembers the order's restaurant and type for this comparison, unless it already has.
 * `forget` drops them.
 */
export function useOwnOrder(page: CheckoutPage) {
  const root = useStore();
  const isFocused = useIsFocusedHook();
  const latest = useLatest(page);
  const place = useRef<string>(undefined);

  useEffect(() => {
    const { common, menuList, platformUtil } = root;
    if (!isFocused || !menuList) return;
    const { cartModel } = menuList;
    let isInFront = true;
    const showCart = () => isInFront && platformUtil.navigateToRoute("/Cart");

    const startAgain = async () => {
      if (!(await startServerCheckout(menuList))) showCart();
      else if (isInFront) await ignoreFailure(latest.current.reload());
    };

    const compare = async () => {
      // Until the checkout has started, its store still holds the former order and address.
      if (root.initInProgress) await when(() => !root.initInProgress);
      const order = latest.current.order();
      if (!isInFront || !order || !place.current) return;
      const hasMoved =
        place.current !== placeOf(root) || hasOrderMoved({ cartOrder: order, rootStore: root });
      if (hasMoved || cartModel.noOfCartItems === 0) return showCart();
      const hasSameDishes = dishesOf(cartModel._cart ?? order) === dishesOf(order);
      if (hasSameDishes && common.orderID === order.orderId) return;
      // Cover the page, which still shows the old total.
      await root.cover(startAgain());
    };
    inBackground(compare());
    // The guest may come back before the response to their change.
    const stop = reaction(
      () => [dishesOf(cartModel._cart), restaurantsOf(root)],
      ([dishes]) => dishes && inBackground(compare()),
      { equals: compareStructural },
    );
    return () => {
      isInFront = false;
      stop();
    };
  }, [isFocused, latest, root]);

  const [own] = useState(() => ({
    note() {
      place.current ??= placeOf(root);
    },
    forget() {
      place.current = undefined;
    },
  }));
  return own;
}
