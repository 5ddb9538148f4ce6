import moment from "moment";
import type { PickupConfirmation } from "vornix/api/types/order-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import { sentOrdersOf } from "vornix/features/checkout/submission/sent-orders";
import { DATE_CONSIDERATIONS, toMoment } from "vornix/foundation/dates";
import { inBackground } from "vornix/foundation/guards/in-background";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { servicesNow } from "vornix/foundation/services-clock";
import { applyTimezone, getAdjustedRestaurantLocalTime } from "vornix/foundation/time-zones";
import { emptyCart } from "../cart/change-lines";
import type { MenuList } from "../menu-list";
import { prepareRestaurant } from "../restaurant/prepare-restaurant";
import { setOrderTime } from "../times/set-time";
import { syncSession } from "./sync-models";

const { CATERING_DELIVERY, CATERING_PICKUP, ORDER_AHEAD, TOGO_DELIVERY, TOGO_PICKUP } = ORDER_TYPES;

const isCateringDelivery = (session: SessionDetails | null) =>
  session?.orderContext?.orderTypeValue === CATERING_DELIVERY;

/** Applies a new session to the store. A newer session ends the work on an older one. */
export async function followSession(store: MenuList, session: SessionDetails | null) {
  const isNewest = store.sessions.start();
  // A successful switch changes the session, which calls this function again.
  const hasNoTime = !session?.deliveryGroup?.deliveryServiceDateTime?.actualDeliveryDateTime;
  if (isCateringDelivery(session) && hasNoTime && (await store.deliveryToPickupSwitch())) return;
  if (!isNewest()) return;

  syncSession(store, session);
  answerOffer(store, session);
  const { user } = store.rootStore;
  store.userUniqueId = (user.isLoggedIn && user.userProfile?.userId) || nameOfVisit(store);
  await prepareRestaurant(store, session);
  // The phone app doesn't offer catering deliveries.
  if (store.isApp && isCateringDelivery(session)) inBackground(store.deliveryToPickupSwitch());
  if (!isNewest()) return;
  await keepTimeAhead(store, session);
  if (!isNewest() || !session?.orderContext?.orderId) return;
  await followConfirmation(store, session.orderContext.pickupLocationTimeConfirmation);
}

/** Prevents the offer of delivery after a switch from delivery to pickup. */
function answerOffer(store: MenuList, session: SessionDetails | null) {
  const { orderTypeSelectionOptInModel: offer } = store;
  const isDelivery = session?.orderContext?.orderTypeValue === TOGO_DELIVERY;
  if (!isDelivery || offer.orderTypeOptInMap.size) return;
  const number = store.restaurantNumber ?? session.restaurantDetails?.restaurantNumber;
  offer.setKeyValueOrderTypeOptInMap(number ?? "default", true);
}

const nameOfVisit = ({ rootStore }: MenuList) =>
  `${moment().format("YYYY-MM-DDTHH:mm:ssZ")}${rootStore.platformUtil.randomUniqueId()}`;

/**
 * Moves a pickup whose time has passed to the first free time. Without an order, marks restaurant
 * and time as unconfirmed.
 */
export async function keepTimeAhead(store: MenuList, session: SessionDetails | null) {
  const { orderId, itemCount, actualPickupDate, actualPickupTime } = session?.orderContext ?? {};
  if (!orderId) {
    await followConfirmation(store, null);
    return;
  }
  const { restaurantNumber, timeZone, dayLightSavingTime } = session?.restaurantDetails ?? {};
  const orderType = store.menuListModel.orderType ?? session?.orderContext?.orderTypeValue;
  const isPickup = orderType === TOGO_PICKUP || orderType === CATERING_PICKUP;
  if (!isPickup || !restaurantNumber || !itemCount || !actualPickupDate) return;

  const pattern = DATE_CONSIDERATIONS.DATE_TIME_FORMAT_WITH_SLASH;
  const time = applyTimezone(`${actualPickupDate} ${actualPickupTime}`, pattern, timeZone);
  const now = getAdjustedRestaurantLocalTime(timeZone, dayLightSavingTime).startOf("minute");
  if (time > now) return;
  const isFetched = await store.fetchTimes(null, undefined, false, restaurantNumber);
  const slot = store.timeModel.firstAvailableSlot;
  if (isFetched && slot) await setOrderTime(store, new Date(slot.startTimeInMs));
}

/**
 * Applies the guest's confirmation of restaurant and time. An expired one clears a dine-in order.
 */
export async function followConfirmation(
  store: MenuList,
  confirmation?: PickupConfirmation | null,
) {
  const { orderSettingsModel, rootStore } = store;
  const { orderContext } = rootStore.user.sessionDetails ?? {};
  if (!confirmation?.confirmed) {
    orderSettingsModel.setLocationTimeConfirmData(false);
    return;
  }
  const age = moment(servicesNow()).diff(toMoment(confirmation.time), "minutes");
  const hasExpired = age > store.locationTimeConfirmExpiredThreshold;
  if (!hasExpired || orderContext?.orderTypeValue !== ORDER_AHEAD) {
    orderSettingsModel.setLocationTimeConfirmData(!hasExpired);
    return;
  }
  // The order was sent, so it may still be placed.
  if (await sentOrdersOf(rootStore).isInDoubt(orderContext.orderId ?? "")) return;
  // Clears the order only once for each confirmation, in case the server keeps returning the
  // expired one.
  if (store.expiredConfirmation === confirmation.time || !(await emptyCart(store))) return;
  store.expiredConfirmation = confirmation.time;
  await rootStore.user.updateSession();
}
