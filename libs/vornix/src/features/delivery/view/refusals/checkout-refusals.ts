/*
 * Describes the texts and buttons of the checkout's error dialogs, without rendering them. The map
 * holds one function for each kind of error, so the texts are looked up at each call and can
 * include the brand's name. Three text builders at the end are shared: the map spreads their
 * results and adds a pickup button, while the dialogs of other screens supply buttons of their
 * own.
 */
import { TOGO_DELIVERY_ERROR_POP_UP_TYPE } from "vornix/foundation/delivery-dialogs";
import { t } from "vornix/foundation/texts";

const Type = TOGO_DELIVERY_ERROR_POP_UP_TYPE;

/**
 * A choice holds no action: `Refusal` adds it. Without a `record`, a press isn't reported.
 */
interface Choice {
  label: string;
  /** The button's name for analytics. */
  record?: string;
}

/** The texts and buttons of a dialog at the checkout. */
export interface CheckoutRefusal {
  headerTitle: string;
  title?: string;
  bodyText: string;
  /**
   * When both choices are given, this one becomes the main button and `pickUp` the second one.
   */
  tryAgain?: Choice;
  /**
   * Given alone, it takes the place of the main button.
   */
  pickUp?: Choice;
  /** Reported to analytics when the dialog opens. */
  fault?: [code: string, description: string];
}

/**
 * Leaves out the value for no error and the one for a changed time, which has a dialog of its own.
 * The record below needs an entry for each remaining type, so a new type doesn't compile until
 * it's described there or excluded here.
 */
type RefusalType = Exclude<
  TOGO_DELIVERY_ERROR_POP_UP_TYPE,
  typeof Type.NONE | typeof Type.ERROR_TIME_UPDATED
>;

/**
 * Object keys are strings at run time, so `DeliveryErrorModals` converts each one with `Number`
 * before comparing it with the current type.
 */
export const checkoutRefusals: Record<RefusalType, (brand: string) => CheckoutRefusal> = {
  // Offers only a retry and gives it no `record`, so a press just closes the dialog and the guest
  // can choose another payment.
  [Type.ERROR_PAYMENT_FAILED]: () => ({
    headerTitle: t("togo.deliveryPaymentFailedModal.title", "Payment Failed"),
    title: t("togo.deliveryPaymentFailedModal.text1", "The payment failed"),
    bodyText: t("togo.deliveryPaymentFailedModal.text2", "Please try another payment option"),
    tryAgain: { label: t("togo.deliveryPaymentFailedModal.pickupText", "TRY AGAIN") },
  }),
  // The builder is declared further down as a constant. That works because this function is called
  // only after the module has loaded; calling the builder while the map is being created would
  // throw.
  [Type.ERROR_UNABLE_TO_DELIVER]: () => ({
    ...unableToDeliver(),
    pickUp: {
      label: t("togo.deliveryUnavailableModal.pickupText", "Order Pickup TO GO"),
      record: "unable to deliver|switch to pickup cta",
    },
  }),
  // "Try again" only closes the dialog and sends nothing by itself, while pickup also switches the
  // order.
  [Type.ERROR_REQUEST_FAILED]: () => ({
    headerTitle: t("togo.deliveryRequestFailed.title", "Please Try Again"),
    bodyText: t(
      "togo.deliveryRequestFailed.text",
      "Sorry, we were unable to complete your request at this time.",
    ),
    tryAgain: {
      label: t("togo.deliveryRequestFailed.tryAginText", "Try again"),
      record: "delivery request failed|continue cta",
    },
    pickUp: {
      label: t("togo.deliveryRequestFailed.pickupText", "Order Pickup TO GO"),
      record: "delivery request failed|switch to pickup cta",
    },
  }),
  // The one entry with a `fault`, so its dialog also reports an error event when it opens.
  [Type.ERROR_LOCATION_NOT_DELIVERABLE]: () => ({
    headerTitle: t("togo.deliveryNotAvailableLocationModal.title", "We’re Sorry"),
    title: t("togo.deliveryNotAvailableLocationModal.text1", "Sorry!"),
    bodyText: t(
      "togo.deliveryNotAvailableLocationModal.text2",
      "Delivery is not available for this location, but you can still place an order for curbside pickup.",
    ),
    tryAgain: {
      label: t("togo.deliveryNotAvailableLocationModal.tryAginText", "Try again"),
      record: "delivery option unavailbale|continue cta",
    },
    pickUp: {
      label: t("togo.deliveryNotAvailableLocationModal.pickupText", "Order Pickup To go"),
      record: "delivery option unavailbale|switch to pickup cta",
    },
    fault: ["Delivery Option Unavailable", "This location doesn't offer delivery orders yet"],
  }),
  // This button belongs to the checkout's dialog. `CartDeliveryUnavailableModal` takes the texts
  // alone and adds its own button, since it switches the order in another way.
  [Type.ERROR_DELIVERY_UNAVAILABLE]: (brand) => ({
    ...deliveryUnavailable(brand),
    pickUp: {
      label: t("togo.deliveryUnavailableModal.pickupText", "Switch to pickup"),
      record: "delivery is currently unavailable|switch to pickup cta",
    },
  }),
  [Type.ERROR_ORDER_FAILED]: (brand) => ({
    ...orderFailed(brand),
    pickUp: {
      label: t("togo.deliveryUnavailableModal.pickupText", "Switch to pickup"),
      record: "delivery order failed|switch to pickup cta",
    },
  }),
};

/* Other screens also use the texts below. */

export const unableToDeliver = () => ({
  headerTitle: t("togo.unableToDeliverModal.title", "Unable to Deliver"),
  bodyText: t(
    "togo.unableToDeliverModal.text",
    "Unfortunately we're unable to deliver to the address you have entered at this time.",
  ),
});

/**
 * The brand's name is put into the default text before `t` gets it. With the brand "X", the
 * default ends in "from your nearest X location."
 */
export const deliveryUnavailable = (brand: string) => ({
  headerTitle: t("togo.deliveryUnavailableModal.title", "We're Sorry"),
  title: t("togo.deliveryUnavailableModal.text1", "Delivery is currently unavailable"),
  bodyText: t(
    "togo.deliveryUnavailableModal.text2",
    `Switch to Pickup to continue with your order and you can pick up from your nearest ${brand} location.`,
  ),
});

/**
 * Returns texts only. The body tells the guest to switch to pickup, so each caller must add a
 * button for that.
 */
export const orderFailed = (brand: string) => ({
  headerTitle: t("togo.deliveryOrderFailedModal.title", "We're Sorry"),
  title: t("togo.deliveryOrderFailedModal.text1", "Your order cannot be placed at this time"),
  bodyText: t(
    "togo.deliveryOrderFailedModal.text2",
    `Switch to Pickup to continue with your order and you can pick up from your nearest ${brand} location`,
  ),
});
