import { firstErrorOf } from "vornix/api/errors/first-error";
import type { UIErrorEntry } from "vornix/api/errors/ui-error";
import { newTimeLabel } from "vornix/features/cart/times/time-labels";
import { TOGO_DELIVERY_ERROR_POP_UP_TYPE } from "vornix/foundation/delivery-dialogs";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { getUnavailableItemsForError } from "vornix/foundation/unavailable-items";
import { removeCoupon, removeLines } from "../cart/change-lines";
import { loadCart, readCart } from "../cart/keep-order";
import { type DialogDescription, genericDialog, messageOrDefault } from "../dialog";
import type { MenuList } from "../menu-list";
import { offerTomorrow } from "../times/another-day";
import { setOrderTime } from "../times/set-time";
import { amountDialog, paragraph, reportError } from "./error-texts";
import type { RefusedLine } from "./unavailable-lines";

type Dialog = DialogDescription | null;
type ServerError = Partial<UIErrorEntry>;

const { ERROR_ORDER_FAILED, ERROR_DELIVERY_UNAVAILABLE } = TOGO_DELIVERY_ERROR_POP_UP_TYPE;

const popUp = (kind: TOGO_DELIVERY_ERROR_POP_UP_TYPE) => (store: MenuList) => {
  store.rootStore.common.showDeliveryErrorPopUp(kind);
  return null;
};

const byCode: Record<string, (store: MenuList, error: ServerError) => Dialog | Promise<Dialog>> = {
  CRT410: showEmptyCart,
  CRT426: takeNextTime,
  CRT411: (store) =>
    askForTime(store, "Our Apologies, You will need to select a new date and time"),
  CRT481: (store, { message }) =>
    store.orderSettingsModel.isTogoDeliveryOrder
      ? popUp(ERROR_ORDER_FAILED)(store)
      : askForTime(store, message, true),
  CRT460: (store) => amountDialog(store, "CRT460", false),
  CRT422: offerWithoutCoupon,
  DELIVERY_UNAVAILABLE: popUp(ERROR_DELIVERY_UNAVAILABLE),
  RESTAURANT_CLOSING_SOON: popUp(ERROR_ORDER_FAILED),
};

/** Returns the dialog for a checkout that can't start, or null if the failure is shown elsewhere. */
export async function describeCheckoutError(store: MenuList, failure: unknown): Promise<Dialog> {
  const error = firstErrorOf(failure);
  const { code, message } = error;
  if (error.unavailableItems?.length || code === "OrderService-601") {
    return continueWithoutSoldOut(store, error);
  }
  if (!code) return { title: "Something Went Wrong", message: messageOrDefault(message) };
  const describe = byCode[code];
  return describe ? describe(store, error) : genericDialog(message);
}

function continueWithoutSoldOut(store: MenuList, error: ServerError): DialogDescription {
  const lines = (error.unavailableItems ?? []) as RefusedLine[];
  const text = error.message || error.statusMessage;
  return {
    title: "Item(s) Not Available.",
    options: {
      undismissible: true,
      isRichText: true,
      normalHtml: (text ? paragraph(text) : "") + getUnavailableItemsForError(lines),
      cancelBtnText: "Cancel",
      okBtnText: "Continue",
      okBtnOnClick: async () => {
        if (lines.length) await removeLines(store, lines);
        await setOrderTime(store, undefined, false);
        await loadCart(store);
        if (store.cartModel.noOfCartItems) inBackground(store.tryCheckout());
      },
    },
  };
}

/** The order is empty on the server, so the cart is reloaded. */
async function showEmptyCart(store: MenuList, { message }: ServerError): Promise<Dialog> {
  await ignoreFailure(store.orderChanges.next(() => readCart(store)));
  return genericDialog(message);
}

/** Offers to remove the coupon, because the order's amount is too small for it. */
function offerWithoutCoupon(store: MenuList, { message }: ServerError): DialogDescription {
  reportError(store, "CRT422 | cart amount less than coupon value", message);
  return {
    ...genericDialog(message),
    options: {
      undismissible: true,
      cancelBtnText: "Ok",
      okBtnText: "Remove Coupon",
      okBtnOnClick: async () => {
        if (await removeCoupon(store)) inBackground(store.tryCheckout());
      },
    },
  };
}

/** Moves an order whose time is no longer possible to the first free time. */
async function takeNextTime(store: MenuList, { message }: ServerError): Promise<Dialog> {
  const isFetched = await store.fetchTimes();
  const slot = store.timeModel.firstAvailableSlot;
  const start = isFetched && slot ? new Date(slot.startTimeInMs) : null;
  if (!start) return { title: "Something Went Wrong", message };
  // `setOrderTime` shows the error itself.
  if (!(await setOrderTime(store, start))) return null;
  const time = newTimeLabel(start, store.timeModel.restaurantNow);
  return {
    title: t("pickuptime_update_title", "New pickup time"),
    message: t(
      "label.pickuptime_passed.initCheckout.message",
      `Your pickup time has been updated to \n ${time}.\nProceed to Checkout`,
      [time],
    ),
  };
}

/** Returns the dialog that asks for another time. `blocksToday` disables today in the calendar. */
async function askForTime(
  store: MenuList,
  html?: string,
  blocksToday = false,
): Promise<DialogDescription> {
  if (blocksToday) store.timeModel.setCanCheckoutWithTodaysDate(false);
  const goBack = await offerTomorrow(store);
  return {
    title: "Item(s) Not Available.",
    showDateTimeSelection: true,
    options: {
      undismissible: true,
      isRichText: true,
      normalHtml: paragraph(html),
      cancelBtnText: "Cancel",
      cancelBtnOnClick: goBack,
      okBtnText: "Continue",
      okBtnOnClick: async () => {
        store.timeModel.choice.isSoonest = false;
        if (await setOrderTime(store)) inBackground(store.tryCheckout());
      },
    },
  };
}
