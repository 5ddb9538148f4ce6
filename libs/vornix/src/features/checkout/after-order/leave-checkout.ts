import { when } from "mobx";
import type { CheckoutAttributes } from "vornix/api/types/checkout-attributes";
import type { Root } from "vornix/core/root";
import { inBackground } from "vornix/foundation/guards/in-background";
import type { Checkout } from "../checkout";
import { ordersUnderWay, sentOrdersOf } from "../submission/sent-orders";
import { confirmSentOrder } from "./find-sent-orders";

interface Leaving {
  rootStore: Root;
  isApp: boolean;
  checkoutAttributes: CheckoutAttributes | null;
}

/** Leaves a checkout that couldn't start. */
export async function leaveWithoutOrder({ rootStore, isApp, checkoutAttributes }: Leaving) {
  if (isApp) {
    inBackground(reloadAndOpenCart(rootStore));
    return;
  }
  rootStore.refreshInProgress = true;
  if (!(await mayLeave(rootStore))) return;
  // The order may have been placed before the page was reloaded.
  if (await confirmSentOrder(rootStore)) return;
  const address = checkoutAttributes?.cartEmptyURL || "/order-online?cartEmpty=true";
  rootStore.platformUtil.redirectToURL(address);
}

async function reloadAndOpenCart(rootStore: Root) {
  const { platformUtil, user } = rootStore;
  if (isResultPending(rootStore) && !(await mayLeave(rootStore))) return;
  // The button of an error dialog may have reloaded the app already.
  if (rootStore.user !== user) return;
  await rootStore.reloadApp();
  platformUtil.navigateToRoute("/Cart");
}

const isResultPending = (rootStore: Root) =>
  ordersUnderWay(rootStore).size > 0 || rootStore.appMessages.showErrorDialog;

/**
 * Waits until no order is being sent and no error is open. Returns false if one of the orders was
 * placed meanwhile.
 */
export async function mayLeave(rootStore: Root) {
  const awaited = [...ordersUnderWay(rootStore)];
  await when(() => !isResultPending(rootStore));
  return !awaited.some((orderId) => sentOrdersOf(rootStore).isConfirmed(orderId));
}

export function openCart({ rootStore, isApp }: Pick<Checkout, "isApp" | "rootStore">) {
  if (isApp) rootStore.platformUtil.navigateToRoute("/Cart");
  else rootStore.platformUtil.redirectToURL("/menu?opnSldr=true");
}

/** Opens the cart. In the app, also starts the checkout again, to show the sold-out dishes. */
export function reviewCart(store: Checkout) {
  const { menuList } = store.rootStore;
  openCart(store);
  if (store.isApp && menuList) inBackground(menuList.tryCheckout());
}
