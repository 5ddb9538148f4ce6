import type { CheckoutAttributes } from "vornix/api/types/checkout-attributes";
import type { Root } from "vornix/core/root";
import { inBackground } from "vornix/foundation/guards/in-background";
import type { Checkout } from "../checkout";
import { confirmSentOrder } from "./find-sent-orders";

interface Leaving {
  rootStore: Root;
  isApp: boolean;
  checkoutAttributes: CheckoutAttributes | null;
}

/** There is no order to check out: the app starts afresh, and the guest sees that the cart is empty. */
export async function leaveWithoutOrder({ rootStore, isApp, checkoutAttributes }: Leaving) {
  if (isApp) {
    const showCart = () => rootStore.platformUtil.navigateToRoute("/Cart");
    inBackground(rootStore.reloadApp().then(showCart));
    return;
  }
  rootStore.refreshInProgress = true;
  // Who has loaded the page anew may have placed the order before.
  if (await confirmSentOrder(rootStore)) return;
  const address = checkoutAttributes?.cartEmptyURL || "/order-online?cartEmpty=true";
  rootStore.platformUtil.redirectToURL(address);
}

export function openCart({ rootStore, isApp }: Checkout) {
  if (isApp) rootStore.platformUtil.navigateToRoute("/Cart");
  else rootStore.platformUtil.redirectToURL("/menu?opnSldr=true");
}

/** The cart's way to the checkout names the dishes that have sold out, and can go on without them. */
export function reviewCart(store: Checkout) {
  const { menuList } = store.rootStore;
  openCart(store);
  // On the site the cart is another page, where the guest presses the button.
  if (store.isApp && menuList) inBackground(menuList.tryCheckout());
}
