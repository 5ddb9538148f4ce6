import ApiServices from "vornix/api/api-services";
import { handle } from "vornix/foundation/handle";
import { loadCart } from "../cart/keep-order";
import { showCartError } from "../errors/cart-errors";
import type { MenuList } from "../menu-list";

export async function setPartySize(store: MenuList, partySize: number, orderId?: string | null) {
  const { cartModel, orderSettingsModel } = store;
  cartModel.toggleCartContainerLoader(true);
  const [failure] = await handle(
    ApiServices.Cart.setCateringDeliveryPartySize({ partySize, orderId }),
  );
  if (failure) await showCartError(store, failure);
  else {
    await loadCart(store);
    orderSettingsModel.setDeliveryOrderPartySize(partySize);
  }
  cartModel.toggleCartContainerLoader(false);
}
