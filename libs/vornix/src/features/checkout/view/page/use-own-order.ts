import { compareStructural, reaction } from "mobx";
import { useEffect, useRef, useState } from "react";
import type { CommerceOrder } from "vornix/api/types/order-types";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { openCheck } from "vornix/features/ordering/checkout/begin-checkout";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import { useLatest } from "vornix/ui/elements/use-latest";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";

/** Where the order is, and where it is just being moved to. */
function restaurantsOf({ menuList, user }: Root) {
  const present = user.sessionDetails?.restaurantDetails?.restaurantNumber;
  const next = menuList?.orderSettingsModel.resturantSelectedForChangeNumber;
  return [present, next ?? present].join();
}

/** Who makes the order, and how it gets to the guest. */
function placeOf(root: Root) {
  const { orderContext, deliveryGroup } = root.user.sessionDetails ?? {};
  return [restaurantsOf(root), orderContext?.orderTypeValue, deliveryGroup?.address1].join();
}

const dishesOf = (order?: CommerceOrder | null) =>
  order?.commerceItems?.map(({ id, quantity }) => `${quantity} ${id}`).join();

interface CheckoutPage {
  /** The order that it shows; nothing while that is on its way, or once it is placed. */
  order: () => CommerceOrder | null | undefined;
  /** Loads the order again, and leaves what the guest has entered. */
  reload: () => Promise<unknown>;
}

/**
 * A link opens its screen over a checkout, and there the guest can change the order. Back in front, the
 * checkout loads other dishes anew. Another restaurant or type of order has other prices and times:
 * the guest sees them in the cart first, as they do a cart that is empty.
 *
 * The page calls `note` as it starts, once the session is known, and `forget` for another guest.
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

    const compare = async () => {
      const order = latest.current.order();
      if (!order || !place.current) return;
      if (place.current !== placeOf(root) || cartModel.noOfCartItems === 0) return showCart();
      const hasSameDishes = dishesOf(cartModel._cart ?? order) === dishesOf(order);
      if (hasSameDishes && common.orderID === order.orderId) return;
      // The old total stands meanwhile, out of reach.
      root.refreshInProgress = true;
      if (!(await openCheck(menuList))) showCart();
      else if (isInFront) await handle(latest.current.reload());
      root.refreshInProgress = false;
    };
    inBackground(compare());
    // The guest may be back before their change is answered.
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
