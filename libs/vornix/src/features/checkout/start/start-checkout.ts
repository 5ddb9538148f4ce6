import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { Token } from "vornix/api/services/service";
import type { CheckoutAttributes } from "vornix/api/types/checkout-attributes";
import type { CommerceOrder } from "vornix/api/types/order-types";
import { CreditCardModel } from "vornix/core/account/credit-card-model";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import { ERROR_STRINGS, Errors } from "vornix/foundation/error-texts";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import { t } from "vornix/foundation/texts";
import { leaveWithoutOrder } from "../after-order/leave-checkout";
import type { Checkout } from "../checkout";
import { setTipDefaults } from "../choice/tip-settings";
import { offerWallets } from "../choice/wallet-offer";
import { offerPickupMethods } from "../times/curbside";
import { showDeliveryAddress } from "./delivery-address";
import {
  syncAppAttributes,
  syncOrder,
  syncPickupMethod,
  syncProfile,
  syncSession,
} from "./sync-models";

/** Starts the checkout of the order in the cart. A new call ends the previous one. */
export async function startCheckout(store: Checkout) {
  const { rootStore, payment, orderInstructionModel, pickupInfoModel, pickupMethodModel } = store;
  const { common, user, platformUtil } = rootStore;
  const isNewest = store.starts.start();

  const shown = store.isPageOpen ? store.cartOrder : null;
  if (payment.flow === PaymentFlow.PROFILE) startCardForm(store);
  // Signing in on the open page can change the order's id. Keep the instructions then.
  if (!store.isPageOpen) {
    store.knownProfile = null;
    if (orderInstructionModel.orderId !== common.orderID) {
      orderInstructionModel.clearInstructions();
      pickupMethodModel.pickupMethod = undefined;
    }
    // An order keeps its id when it changes between delivery and pickup.
    const orderType = user.sessionDetails?.orderContext?.orderTypeValue;
    if (pickupMethodModel.orderType !== orderType) pickupMethodModel.pickupMethod = undefined;
    pickupMethodModel.orderType = orderType;
    // Earlier versions of the app didn't store the id. Keep the directions then.
    const { orderOfDriverInfo: ofOrder } = pickupInfoModel;
    if (ofOrder && ofOrder !== common.orderID) pickupInfoModel.deliveryDriverInfo = "";
  }
  orderInstructionModel.orderId = common.orderID;
  pickupInfoModel.orderOfDriverInfo = common.orderID;
  payment.flow = PaymentFlow.CHECKOUT;
  syncAppAttributes(store, common.appAttributes);
  syncSession(store, user.sessionDetails);
  syncProfile(store, user.isLoggedIn, user.userProfile);
  syncPickupMethod(store, pickupMethodModel.pickupMethod);

  const token = await user.getTokenSilentIfLoggedIn();
  const [failure, attributes] = await handle(
    ApiServices.Common.getCheckoutInitAttributes({ jwtToken: token }),
  );
  if (!isNewest()) return;
  if (failure) showFailedStart(store);
  else if (attributes?.orderContext?.checkCreated) takeAttributes(store, attributes);
  else if (attributes) {
    // Without a check at the restaurant there is nothing to pay.
    await leaveWithoutOrder(store);
    return;
  }

  await loadOrder(store, token, isNewest, shown);
  // Allows recommendations before the next checkout.
  await ignoreFailure(
    platformUtil.saveInSessionStorage(storageKeys.UPSELL_CHECKOUT_CONFIRMATION, "false"),
  );
}

/**
 * Creates a new card form, with new keys. The account's screen may still be open below, and keeps
 * the old form.
 */
function startCardForm({ payment, rootStore: { user } }: Checkout) {
  runInAction(() => {
    payment.creditCardInfo = new CreditCardModel();
    payment.renewKeys();
    payment._processUserProfile(user.isLoggedIn, user.userProfile);
  });
}

const goBack = (store: Checkout) => ({
  undismissible: true,
  okBtnText: "Go Back",
  okBtnOnClick: () => inBackground(leaveWithoutOrder(store)),
});

function showFailedStart(store: Checkout) {
  const title = t("checkout.initAttributesFailedToFetch.title", "Checkout");
  const message = t(
    "checkout.initAttributesFailedToFetch.message",
    "Something went wrong. Please try again.",
  );
  store.appMessages.showError(title, message, null, goBack(store));
}

function takeAttributes(store: Checkout, attributes: CheckoutAttributes) {
  const { orderContext, deliveryGroup } = attributes;
  const { payment, ageConfirmModel } = store;
  runInAction(() => {
    store.checkoutAttributes = attributes;
    ageConfirmModel.isOrderContainAlcoholItem = Boolean(orderContext?.isCartContainsAlcoholItem);
    const methods = attributes.paymentMethods ?? "PAY_ONLINE";
    // Setting the same value again would reset the guest's choice to pay at the restaurant.
    if (payment.allowedPaymentMethods !== methods) payment.allowedPaymentMethods = methods;
    if (attributes.orderLockedForFraudSuspicion || orderContext?.orderLockedForFraudSuspicion) {
      payment.isCCPaymentDisabled = true;
    }
    offerPickupMethods(
      store,
      Boolean(attributes.isCurbSideToGoAvailable),
      Boolean(attributes.isInRestaurantPickupAvailable),
      Boolean(attributes.isCurbsideNotificationEnabled),
    );
    store.orderInstructionModel.setCheckoutAttributes(attributes);
    if (deliveryGroup) showDeliveryAddress(store, deliveryGroup);
  });
}

/** `shown` is the order that the page has shown so far. */
async function loadOrder(
  store: Checkout,
  token: Token,
  isNewest: () => boolean,
  shown: CommerceOrder | null,
) {
  const { orderID: orderId } = store.rootStore.common;
  if (!orderId) {
    Logger.log("*** order details in checkout initated without orderId");
    return;
  }
  const [failure, response] = await handle(ApiServices.Cart.getCartDetails({ orderId }, token));
  if (!isNewest()) return;
  const order = response?.order;
  if (!order) {
    const { title, message } = ApiServices.Common.handleUIErrorAndOverride(failure, {
      title: ERROR_STRINGS.CART_GET_ORDER_DETAILS,
      message: Errors.CART_GET_ORDER_DETAILS_FAILED.message,
    });
    store.appMessages.showError(title, message, null, goBack(store));
    return;
  }
  runInAction(() => {
    void syncOrder(store, order);
    // If the open page already shows this order, keep the guest's tip, even if it is 0 %.
    if (shown?.orderId !== orderId || shown.orderType !== order.orderType) setTipDefaults(store);
    offerWallets(store);
    store.analyticsModel.setCartData(order);
    store.orderInstructionModel.setCartOrder(order);
  });
}
