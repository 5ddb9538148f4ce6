import type { AxiosResponse } from "axios";
import { endpoints } from "vornix/api/endpoints";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { Root } from "vornix/core/root";
import { inBackground } from "vornix/foundation/guards/in-background";

const cartChanges = new BroadcastChannel("cart changes");

/** All tabs have the same guest, and the same cart: none may go on showing what isn't so any more. */
export function followTabs(root: Root) {
  addEventListener("storage", ({ key, oldValue, newValue }) => {
    const isGuest = key === `local:${storageKeys.AZURE_AUTH_USER_ID}`;
    if (isGuest && oldValue && oldValue !== newValue) location.reload();
  });
  cartChanges.onmessage = () => {
    if (root.checkout) location.reload();
    else if (root.menuList) inBackground(root.menuList.callOrderDetailsOnCartOprn());
  };
}

/** A step after each answer. */
export function tellTabsOfCart(answer: AxiosResponse) {
  const { method, url } = answer.config;
  const isOfCart = [endpoints.CART, endpoints.SUBMIT_ORDER].some((path) => url?.includes(path));
  if (method !== "get" && isOfCart) cartChanges.postMessage(null);
  return answer;
}
