import type { AxiosResponse } from "axios";
import { endpoints } from "vornix/api/endpoints";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { Root } from "vornix/core/root";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";

const cartChanges = new BroadcastChannel("cart changes");
const orderMoves = new BroadcastChannel("order moves");

/** Calls that change where or when the guest gets the order. */
const moves = [
  endpoints.EXTERNAL_DELIVERY_CREATE,
  endpoints.LOCATION_TIME,
  endpoints.SET_CATERING_DELIVERY_DETAILS,
  endpoints.SET_DELIVERY_ADDRESS,
  endpoints.SET_DELIVERY_TIME,
  endpoints.SETPICKUP_TIME,
  endpoints.UPDATE_LOCATION,
];

/** Keeps this tab up to date with changes in other tabs. */
export function followTabs(root: Root) {
  addEventListener("storage", ({ key, oldValue, newValue }) => {
    const isGuest = key === `local:${storageKeys.AZURE_AUTH_USER_ID}`;
    if (isGuest && oldValue && oldValue !== newValue) inBackground(reloadForGuest(root));
  });
  cartChanges.onmessage = () => {
    if (root.checkout) inBackground(renewCheckout(root));
    if (root.menuList) inBackground(root.menuList.callOrderDetailsOnCartOprn());
  };
  let hasMoved = false;
  orderMoves.onmessage = () => {
    hasMoved = true;
  };
  // Waits until the guest returns to this tab. Otherwise, two tabs could reload each other for ever.
  for (const comeBack of ["focus", "visibilitychange"])
    addEventListener(comeBack, () => {
      if (!hasMoved) return;
      hasMoved = false;
      if (root.checkout) inBackground(renewCheckout(root));
      else location.reload();
    });
}

const loadCheckout = () => import("vornix/features/checkout/web/renew-checkout");

/** Reloads the page for another guest, but not before an order that is being sent has its result. */
async function reloadForGuest(root: Root) {
  if (root.checkout || root.dineInOrder) {
    const [, checkout] = await handle(loadCheckout());
    if (checkout && !(await checkout.mayReload(root))) return;
  }
  location.reload();
}

/** Updates the checkout without a reload, which would clear the card form. */
async function renewCheckout(root: Root) {
  const checkout = await loadCheckout();
  await checkout.renewCheckout(root);
}

/** Response interceptor: notifies the other tabs when the cart or the order changes. */
export function notifyTabs(response: AxiosResponse) {
  const { method, url = "" } = response.config;
  const isTo = (path: string) => url.includes(path);
  if (method === "get") return response;
  if ([endpoints.CART, endpoints.SUBMIT_ORDER].some(isTo)) cartChanges.postMessage(null);
  if (moves.some(isTo)) orderMoves.postMessage(null);
  return response;
}
