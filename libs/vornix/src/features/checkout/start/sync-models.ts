import { compareStructural, runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CommerceOrder } from "vornix/api/types/order-types";
import type { SessionDetails, UserProfile } from "vornix/api/types/user-types";
import { handle } from "vornix/foundation/handle";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { PickupMethod } from "vornix/foundation/payment-flow";
import { isSwitchedOn } from "vornix/foundation/switches";
import type { Checkout } from "../checkout";
import { orderRestaurant } from "./order-places";

/* Copies data from the app and the services to the models of the page. */

export function syncAppAttributes(store: Checkout, attributes?: AppAttributes | null) {
  const { payment, orderInstructionModel } = store;
  store.appAttributes = attributes;
  store.timeModel.setAppAttributes(attributes);
  if (!attributes) return;
  orderInstructionModel.occasionInfo = attributes.deliveryOccasion;
  store.contactInfoModel.setAppAttributes(attributes);
  orderInstructionModel.setAppAttributes(attributes);
  store.pickupInfoModel.setAppAttributes(attributes);
  store.breadSticksModel.setAppAttributesData(attributes);
  markFirstStep(store);
  payment.requestPhoneNumberFromAppleOrGooglePay = true;
  payment.requestShippingFieldsFromAppleOrGooglePay = false;
  payment.creditCardInfo.fullAVSEnabled = false;
  payment.isPayPalEnabled = isSwitchedOn(attributes.configs?.isPaypalToGoEnabled);
}

/** Updates whether the checkout's first step is valid. */
export function markFirstStep({ orderInstructionModel, pickupInfoModel, rootStore }: Checkout) {
  const isValid = orderInstructionModel.isValid && pickupInfoModel.isValid;
  runInAction(() => {
    rootStore.common.accordionModel.model.orderAndPickupStep.isValid = isValid;
  });
}

export function syncSession(store: Checkout, session?: SessionDetails | null) {
  if (!session) return;
  const { locationModel, orderInstructionModel, timeModel } = store;
  const { orderContext, deliveryGroup } = session;
  locationModel.locationDateTime = { actualPickupDateTime: orderContext?.actualPickupDateTime };
  orderInstructionModel.setSessionDetails(session);
  const { deliveryDropOffDateTime } = deliveryGroup?.deliveryServiceDateTime ?? {};
  // The services only have the first quote, and so only its time.
  if (!store.formState._isQuoteUpdated) {
    orderInstructionModel.setDeliveryDropOffDateTime(deliveryDropOffDateTime);
  }
  locationModel.sessionDetails = session;
  timeModel.setSessionDetails(session);
}

/** Fills in a member's contact details, and asks for the whole billing address of a new card. */
export function syncProfile(store: Checkout, isLoggedIn: boolean, profile?: UserProfile | null) {
  if (!isLoggedIn || !profile) return;
  const { contactInfoModel, pickupInfoModel, payment } = store;
  payment.creditCardInfo.fullAVSEnabled = true;
  // Reloading an unchanged profile must not replace what the guest has typed.
  if (compareStructural(profile, store.knownProfile)) return;
  store.knownProfile = profile;
  contactInfoModel.fillIn(profile);
  pickupInfoModel.isOfAccount = true;
  pickupInfoModel.curbSideMobile = contactInfoModel.phoneNumber;
}

/** For curbside pickup, the phone number is entered with the car, not in the contact form. */
export function syncPickupMethod(store: Checkout, method?: PickupMethod) {
  const isAtCar = method === PickupMethod.LOTSIDE;
  store.pickupInfoModel.isCurbsidePickupSelected = isAtCar;
  store.payment.requestPhoneNumberFromAppleOrGooglePay = !isAtCar;
  store.contactInfoModel.phoneNumberVisible = !isAtCar;
}

export async function syncOrder(store: Checkout, order?: CommerceOrder | null) {
  if (!order) return;
  const { payment, rootStore } = store;
  runInAction(() => {
    payment.orderPriceInfo = order.priceInfo;
    payment.tippableAmount = order.tippableAmount;
    payment.couponModel.appliedCouponCode = order.couponDescription || order.couponCode || null;
    payment.couponModel.couponDiscount = order.couponDiscount ?? null;
    store.cartOrder = order;
    payment.subTotalWithoutItemDiscount = Number(order.subTotalWithoutItemDiscount ?? 0);
    store.breadSticksModel.cartItems = order.commerceItems;
    store.pickupInfoModel.isPickupEligible = order.orderType !== ORDER_TYPES.CATERING_DELIVERY;
    // The app doesn't ask who receives a to-go delivery.
    if (store.isApp && store.isToGoDelivery) store.pickupInfoModel.isPickingOrder = false;
    // The services only have the first quote. Keep a renewed one, which is sent with the order.
    if (!store.formState._isQuoteUpdated) {
      store.orderInstructionModel.setTogoDeliveryQuote(order.shippingGroup?.quote);
    }
  });
  const { restaurantNumber } = rootStore.user.sessionDetails?.restaurantDetails ?? {};
  store.restaurantNumber = restaurantNumber;
  if (restaurantNumber) await showRestaurant(store, restaurantNumber);
}

/**
 * Loads the restaurant. If that fails, uses the menu's data, or keeps the restaurant shown so far.
 */
async function showRestaurant(store: Checkout, restaurantNumber: string | number) {
  const isNewest = store.restaurantLoads.start();
  const [failure, response] = await handle(
    ApiServices.Restaurant.getRestaurantDetailsByNumber(restaurantNumber),
  );
  const restaurant = failure ? restaurantOfMenu(store, restaurantNumber) : response;
  if (!restaurant?.contactDetail?.address || !isNewest()) return;
  runInAction(() => {
    store.analyticsModel.setRestaurantDetailData(restaurant);
    store.locationModel.location = orderRestaurant(restaurant);
    store.breadSticksModel.isBreadCountEnabled = restaurant.features?.breadCountEnable;
  });
}

function restaurantOfMenu({ rootStore }: Checkout, restaurantNumber: string | number) {
  const restaurant = rootStore.menuList?.orderSettingsModel.currentRestaurant;
  return String(restaurant?.restaurantNumber) === String(restaurantNumber) ? restaurant : null;
}
