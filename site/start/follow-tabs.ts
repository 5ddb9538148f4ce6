import type { AxiosResponse } from "axios";
import { endpoints } from "vornix/api/endpoints";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { Root } from "vornix/core/root";
import { inBackground } from "vornix/foundation/guards/in-background";

const cartChanges = new BroadcastChannel("cart changes");
const orderMoves = new BroadcastChannel("order moves");

/** By these the order goes to another restaurant, day or address, or becomes a delivery. */
const moves = [
  endpoints.EXTERNAL_DELIVERY_CREATE,
  endpoints.LOCATION_TIME,
  endpoints.SET_CATERING_DELIVERY_DETAILS,
  endpoints.SET_DELIVERY_ADDRESS,
  endpoints.SET_DELIVERY_TIME,
  endpoints.SETPICKUP_TIME,
  endpoints.UPDATE_LOCATION,
];

/** All tabs have the same guest, and the same cart: none may go on showing what isn't so any more. */
export function followTabs(root: Root) {
  addEventListener("storage", ({ key, oldValue, newValue }) => {
    const isGuest = key === `local:${storageKeys.AZURE_AUTH_USER_ID}`;
    if (isGuest && oldValue && oldValue !== newValue) location.reload();
  });
  cartChanges.onmessage = () => {
    if (root.checkout) inBackground(renewCheckout(root));
    if (root.menuList) inBackground(root.menuList.callOrderDetailsOnCartOprn());
  };
  let hasMoved = false;
  orderMoves.onmessage = () => {
    hasMoved = true;
  };
  // Only when the guest comes back: two pages that reload each other at once would never end.
  for (const comeBack of ["focus", "visibilitychange"])
    addEventListener(comeBack, () => {
      if (!hasMoved) return;
      hasMoved = false;
      if (root.checkout) inBackground(renewCheckout(root));
      else location.reload();
    });
}

/** A reload would take away the card that is being typed. */
async function renewCheckout(root: Root) {
  const checkout = await import("vornix/features/checkout/web/renew-checkout");
  await checkout.renewCheckout(root);
}

/** A step after each answer. */
export function tellTabs(answer: AxiosResponse) {
  const { method, url = "" } = answer.config;
  const isTo = (path: string) => url.includes(path);
  if (method === "get") return answer;
  if ([endpoints.CART, endpoints.SUBMIT_ORDER].some(isTo)) cartChanges.postMessage(null);
  if (moves.some(isTo)) orderMoves.postMessage(null);
  return answer;
}
