import ApiServices from "vornix/api/api-services";
import type { SessionDetails } from "vornix/api/types/user-types";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { t } from "vornix/foundation/texts";
import { withinTime } from "vornix/foundation/timing";
import { openCart } from "../after-order/leave-checkout";
import type { Checkout } from "../checkout";
import { isKnownAddress } from "./delivery-address";

/** An order as its page shows it. */
type ShownOrder = Pick<Checkout, "cartOrder" | "rootStore"> &
  Partial<Pick<Checkout, "restaurantNumber" | "timeModel">>;

const deliveries: unknown[] = [ORDER_TYPES.CATERING_DELIVERY, ORDER_TYPES.TOGO_DELIVERY];

const isOther = (shown?: string | number, present?: string | number) =>
  Boolean(shown && present) && String(shown) !== String(present);

/** Returns whether the order has moved to another restaurant, or a delivery to another address. */
export function hasOrderMoved(
  { restaurantNumber, cartOrder, rootStore }: ShownOrder,
  session: SessionDetails | null = rootStore.user.sessionDetails,
) {
  const { restaurantDetails, deliveryGroup } = session ?? {};
  if (isOther(restaurantNumber, restaurantDetails?.restaurantNumber)) return true;
  const { locationModel } = rootStore.checkout ?? {};
  const isDelivery = deliveries.includes(cartOrder?.orderType);
  if (!isDelivery || !locationModel?.knownStreet || !deliveryGroup?.address1) return false;
  return !isKnownAddress(locationModel, deliveryGroup);
}

/** The request for an order sets the time that the page shows, but the services keep ASAP. */
const isAsapElsewhere = ({ timeModel }: ShownOrder, session: SessionDetails | null) =>
  Boolean(session?.asapSelected && timeModel && !timeModel.isDeliveryOrder) &&
  !timeModel?.order.isSoonest;

/** Returns the time that the guest has chosen for a courier's delivery, or "" without one. */
function chosenTime(session: SessionDetails | null) {
  const { scheduledSelected, deliveryServiceDateTime: time } = session?.deliveryGroup ?? {};
  return scheduledSelected ? `${time?.deliveryDate} ${time?.deliveryTime}` : "";
}

/** Returns whether another device has changed when a courier comes. */
const isRescheduled = ({ cartOrder, rootStore }: ShownOrder, session: SessionDetails | null) =>
  cartOrder?.orderType === ORDER_TYPES.TOGO_DELIVERY &&
  chosenTime(session) !== chosenTime(rootStore.user.sessionDetails);

/**
 * Returns whether a new session shows that the order has moved, or has another type or time. A
 * pickup's request sets the time that the page shows, except for ASAP.
 */
export function hasOrderChanged(shown: ShownOrder, session: SessionDetails | null) {
  const { orderId, orderTypeValue } = session?.orderContext ?? {};
  const { cartOrder } = shown;
  if (!cartOrder || cartOrder.orderId !== orderId) return false;
  const { orderType = orderTypeValue } = cartOrder;
  if (orderType !== orderTypeValue || isAsapElsewhere(shown, session)) return true;
  return isRescheduled(shown, session) || hasOrderMoved(shown, session);
}

/**
 * Asks the services whether another device or tab has changed the order, and asks again if that
 * fails. Returns false if there is no response within five seconds.
 */
export async function hasMovedElsewhere(shown: ShownOrder) {
  const { rootStore } = shown;
  const ask = async () => {
    const jwtToken = await rootStore.user.getTokenSilentIfLoggedIn();
    // A late response must not leave a spinner or RETRY over the confirmation.
    return ApiServices.User.getSessionDetails({ jwtToken, noSpinner: true, failsFast: true });
  };
  const [, session] = await handle(withinTime(ask().catch(ask), 5_000));
  if (!session || !hasOrderChanged(shown, session)) return false;
  // The dialog opens the cart, which needs the new restaurant.
  inBackground(rootStore.user.refreshSessionDetails());
  return true;
}

export function showOrderMoved(store: Pick<Checkout, "appMessages" | "isApp" | "rootStore">) {
  const title = t("checkout.orderMoved.title", "Order Not Sent");
  const message = t(
    "checkout.orderMoved.message",
    "Your order has moved to another restaurant, address or time. Nothing has been paid or ordered. Please look at your cart again.",
  );
  store.appMessages.showError(title, message, null, {
    undismissible: true,
    okBtnText: "Ok",
    okBtnOnClick: () => openCart(store),
  });
}
