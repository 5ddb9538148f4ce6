import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { inBackground } from "vornix/foundation/guards/in-background";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { t } from "vornix/foundation/texts";
import { emptyCart } from "../cart/change-lines";
import { changeFailed, type DialogDescription, showDialog } from "../dialog";
import type { MenuList } from "../menu-list";

type FollowUp = (() => unknown) | null;

interface ToRestaurant {
  number: string | number;
  asap?: boolean | null;
}

/**
 * Clears the cart, and ends a dine-in order. Updates the order settings at once, because
 * `selectRestaurant` reads them.
 */
async function endDineIn(store: MenuList): Promise<boolean> {
  const { orderSettingsModel, rootStore } = store;
  const { common, user } = rootStore;
  const isDineIn = store.isDipo;
  if (!(await emptyCart(store))) return false;
  if (!isDineIn) return true;
  common.orderID = null;
  await user.updateSession();
  orderSettingsModel.setSessionDetails(user.sessionDetails);
  orderSettingsModel.setOrderTypeValue(user.sessionDetails?.orderContext?.orderTypeValue);
  return true;
}

async function switchToTogo(store: MenuList, followUp: FollowUp, to?: ToRestaurant) {
  try {
    if (!(await endDineIn(store))) return;
    if (to && !(await store.selectRestaurant(to.number, to.asap))) return;
  } catch {
    showDialog(store, changeFailed());
    return;
  }
  followUp?.();
}

/** Asks before the guest joins a waitlist, which ends their dine-in order. */
export const askBeforeWaitlist = (store: MenuList, name: string, followUp: FollowUp) =>
  showDialog(store, {
    title: t("error.title.switch_location_to_togo_for_jw", "Switch Order Type?"),
    message: t(
      "error.subtitle.oa_not_available_for_jw_location",
      `Order Ahead is not available in the '${name}' Location. Joining waitlist will switch your order to a To Go order. Would you like to continue?`,
      [name],
    ),
    options: {
      okBtnText: t("error.cta.ok.switch_location_to_togo_for_jw", "YES, CONTINUE"),
      okBtnOnClick: () => void switchToTogo(store, followUp),
      cancelBtnText: t("error.cta.cancel.switch_location_to_togo_for_jw", "CANCEL"),
    },
  });

/** Asks before the guest opens a restaurant's menu, which ends their dine-in order. */
export const askBeforeMenu = (
  store: MenuList,
  name: string,
  to: ToRestaurant,
  followUp: FollowUp,
) =>
  showDialog(store, {
    title: t("error.title.switch_location_to_togo_for_vm", "Switch Order Type?"),
    message: t(
      "error.subtitle.oa_not_available_for_vm_location",
      `Order Ahead is not available in the '${name}' Location. View Menu will switch your order to a To Go order. Would you like to continue?`,
      [name],
    ),
    options: {
      okBtnText: t("error.cta.ok.switch_location_to_togo_for_vm", "YES, CONTINUE"),
      okBtnOnClick: () => void switchToTogo(store, followUp, to),
      cancelBtnText: t("error.cta.cancel.switch_location_to_togo_for_vm", "CANCEL"),
    },
  });

/** Asks before the guest starts a to-go order, which ends their dine-in order. */
export const askBeforeMove = (store: MenuList, to: ToRestaurant, followUp: FollowUp) =>
  showDialog(store, {
    title: t("error.title.switch_location_to_togo", "Switch to order VoZe"),
    message: t("error.subtitle.switch_location_to_togo", "would you like to switch your order?"),
    options: {
      okBtnText: t("error.cta.ok.start_togo", "YES START A TOGO ORDER"),
      okBtnOnClick: () => void switchToTogo(store, followUp, to),
      cancelBtnText: t("error.cta.cancel.keep_order_ahead", "KEEP ORDER AHEAD"),
    },
  });

export interface DeliveryMove {
  offersDelivery: boolean;
  number: string | number;
  /** "JW" if the guest is joining the restaurant's waitlist. */
  flow: string;
  followUp?: FollowUp;
}

/**
 * Returns the dialog that asks before a delivery order moves to this restaurant. If the order is
 * already there, continues without a dialog and returns null. Joining the waitlist of another
 * restaurant clears the cart.
 */
export async function describeDeliveryMove(
  store: MenuList,
  { offersDelivery, number, flow, followUp = null }: DeliveryMove,
): Promise<DialogDescription | null> {
  const isThere = String(number) === store.restaurantNumber;
  const joinWaitlist =
    flow === "JW" && followUp
      ? async () => {
          if (!(await store.deliveryToPickupSwitch(false, number))) return;
          if (isThere || (await emptyCart(store))) followUp();
        }
      : null;
  if (isThere) {
    if (joinWaitlist) await joinWaitlist();
    else store.rootStore.platformUtil.navigateToRoute("/menu");
    return null;
  }
  const confirm = async () => {
    if (joinWaitlist) return joinWaitlist();
    if (offersDelivery) await moveDelivery(store, number);
    else inBackground(store.deliveryToPickupSwitch(true, number));
    const label = "delivery option unavailbale|switch to pickup cta";
    store.analyticsModel.dispatchTrackableEventForApp(label);
  };
  const texts = offersDelivery ? updateLocation() : deliveryUnavailable();
  const { title, message, secondaryTitle, okBtnText, cancelBtnText } = texts;
  return {
    title,
    message,
    options: {
      secondaryTitle,
      iconName: "exception",
      okBtnText,
      cancelBtnText,
      showCancelCTAAsLink: true,
      okBtnOnClick: () => inBackground(confirm()),
    },
  };
}

const updateLocation = () => ({
  title: t("lable.togo.deliveryUpdateLocation.title", "Update Location?"),
  message: t(
    "label.togo.deliveryUpdateLocation.message",
    "By switching to a new location, you will need to start your order again and items in your cart will be removed.",
  ),
  secondaryTitle: undefined,
  okBtnText: t("label.togo.deliveryUpdateLocation.okcta", "Change Location"),
  cancelBtnText: t("label.togo.deliveryUpdateLocation.cancelcta", "Cancel"),
});

const deliveryUnavailable = () => ({
  title: t("lable.togo.deliveryOptionUnavailableModal.title", "Delivery Option Unavailable"),
  message: t(
    "label.togo.deliveryOptionUnavailableModal.message",
    "This location doesn’t offer delivery orders yet. What would you like to do?",
  ),
  secondaryTitle: t("lable.togo.deliveryOptionUnavailableModal.secondaryTitle", "Sorry!"),
  okBtnText: t("label.togo.deliveryOptionUnavailableModal.okcta", "Switch to pickup"),
  cancelBtnText: t("label.togo.deliveryOptionUnavailableModal.cancelcta", "Cancel"),
});

/** Moves a delivery to another restaurant. This clears the cart, and asks for the address again. */
export async function moveDelivery(store: MenuList, number: string | number) {
  if (!(await emptyCart(store))) return;
  // A failure is ignored, because `selectRestaurant` refreshes the session again.
  await ignoreFailure(store.rootStore.user.updateSession());
  if (await store.selectRestaurant(number)) {
    store.rootStore.platformUtil.navigateToRoute("/delivery/togo-delivery-address");
  }
}

const { CATERING_DELIVERY, TOGO_DELIVERY, ORDER_AHEAD } = ORDER_TYPES;

export function describeOrderType({ menuListModel }: MenuList): string {
  switch (menuListModel.orderType) {
    case CATERING_DELIVERY:
      return "Catering Delivery";
    case TOGO_DELIVERY:
      return "Delivery";
    case ORDER_AHEAD:
      return t("label.dipo.order_type", "Dine-In Pre-Order");
    default:
      return "Pickup";
  }
}

/** True if the guest should be offered delivery from this restaurant. */
export function isDeliveryOffered(store: MenuList): boolean {
  const { orderSettingsModel: settings, orderTypeSelectionOptInModel: offer } = store;
  const { isTogoDeliveryAvailable, isTogoDeliveryOrder, isCateringDeliveryOrder } = settings;
  const isAnswered = offer.orderTypeOptInMap.get(store.restaurantNumber ?? "") === true;
  return (
    isTogoDeliveryAvailable &&
    offer.isModalShown &&
    !isAnswered &&
    !(isTogoDeliveryOrder || isCateringDeliveryOrder || store.menuListModel.isDineinOrder) &&
    !settings.showOrderSettingsConfirmationModal
  );
}
