import moment from "moment";
import { firstErrorOf } from "vornix/api/errors/first-error";
import { UIError, type UIErrorEntry } from "vornix/api/errors/ui-error";
import { TOGO_DELIVERY_ERROR_POP_UP_TYPE } from "vornix/foundation/delivery-dialogs";
import { inBackground } from "vornix/foundation/guards/in-background";
import { UnknownOutcome } from "vornix/foundation/guards/unknown-outcome";
import { t } from "vornix/foundation/texts";
import { type DialogDescription, genericDialog, showDialog } from "../dialog";
import type { MenuList } from "../menu-list";
import { offerDay } from "../times/another-day";
import { setOrderTime } from "../times/set-time";
import { amountDialog, isDeliverySession, paragraph, restaurantPhone } from "./error-texts";
import { askForLaterOrder, closeDishSheets } from "./lead-time";
import { timeInMessage, withoutHiddenTime } from "./time-conflict";

/** The failed change, which some dialogs can repeat. */
export interface FailedChange {
  productId?: string;
  tryAgain?: () => Promise<unknown>;
}

type Dialog = DialogDescription | null;
type Describe = (
  store: MenuList,
  error: Partial<UIErrorEntry>,
  change: FailedChange,
) => Dialog | Promise<Dialog>;

const updateFailed = () => ({
  title: "Something Went Wrong",
  message: t("error.cart.update.failed.message", "Cart update failed. Please try again"),
});

/** The dialog for an add without a clear result. */
export const unconfirmedAdd = () => ({
  title: t("request.unknown.title", "Not Confirmed Yet"),
  message: t(
    "error.cart.add.unknown.message",
    "We haven't heard back yet whether everything was added. Please look into your cart in a moment before you try again.",
  ),
});

const tooLarge: Describe = (store, { code = "" }) =>
  amountDialog(store, code, isDeliverySession(store));

const byCode: Record<string, Describe> = {
  CRT481: needsMoreTime,
  CRT408: notBefore,
  cart_TimeConflicts: readyLater,
  CRT419: tooLarge,
  CRT420: tooLarge,
  CRT412: (_, { message }) => ({ title: "Missing Selection", message }),
  CRT459: (_, { message }) => ({ title: "Something Went Wrong", message }),
  CRT417: (store) => ({
    title: "Max Quantity Exceeded Error",
    options: {
      isRichText: true,
      i18ResourceString: isDeliverySession(store)
        ? "error.ext_delivery_items_cart_quantity_exceeds_threshold"
        : "error.items_cart_quantity_exceeds_threshold",
      params: { 0: restaurantPhone(store) },
    },
  }),
  CRT482: () => ({
    title: "This item cannot be added to cart",
    options: { isRichText: true, i18ResourceString: "error.lunchOnlyItemText" },
  }),
  500: updateFailed,
};

/** Returns the dialog for a failed change of the cart, or null if a pop-up shows the failure. */
export async function describeCartError(
  store: MenuList,
  failure: unknown,
  change: FailedChange = {},
): Promise<Dialog> {
  if (failure instanceof UnknownOutcome) return unconfirmedAdd();
  if (!(failure instanceof UIError)) return updateFailed();
  const error = firstErrorOf(failure);
  const describe = byCode[error.code ?? ""];
  return describe ? describe(store, error, change) : genericDialog(error.message);
}

export const showCartError = async (store: MenuList, failure: unknown, change?: FailedChange) =>
  showDialog(store, await describeCartError(store, failure, change));

function needsMoreTime(
  store: MenuList,
  { message }: Partial<UIErrorEntry>,
  { tryAgain }: FailedChange,
): Dialog | Promise<Dialog> {
  if (store.orderSettingsModel.isTogoDeliveryOrder) {
    const { ERROR_ORDER_FAILED } = TOGO_DELIVERY_ERROR_POP_UP_TYPE;
    store.rootStore.common.showDeliveryErrorPopUp(ERROR_ORDER_FAILED);
    return null;
  }
  const title = t("label.item_requires_additional_time.title", "This Item Requires More Time");
  const html = paragraph(message);
  return askForLaterOrder(store, { title, html, tryAgain, blocksToday: true });
}

/** The dialog for a dish that must be ordered ahead. It asks for a day and a time. */
function notBefore(
  store: MenuList,
  { message }: Partial<UIErrorEntry>,
  { productId, tryAgain }: FailedChange,
): Dialog {
  const { timeModel, menuListModel } = store;
  const dish = menuListModel.menulistItems.find(({ id }) => id === productId);
  const formerDay = timeModel.ownTime;
  // This date is in the restaurant's time zone, so it is parsed without a conversion.
  const firstDay = moment(dish?.productAvailableStartDate ?? "", "YYYY-MM-DD");
  const today = timeModel.restaurantNow;
  inBackground(offerDay(store, firstDay.isAfter(today) ? firstDay : today));
  return {
    title: t("label.advance_ordering_error_title", "Item(s) Not Available."),
    showDateTimeSelection: true,
    options: {
      undismissible: true,
      isRichText: true,
      normalHtml: paragraph(dish?.unAvailableMessage || message),
      okBtnText: "Continue",
      okBtnOnClick: async () => {
        const start = timeModel.selectedSlot?.startTimeInMs;
        if (start && (await setOrderTime(store, new Date(start)))) await tryAgain?.();
      },
      cancelBtnText: "Cancel",
      cancelBtnOnClick: () => inBackground(offerDay(store, formerDay)),
    },
  };
}

/** The dialog for a dish that takes longer. It offers to move the order to a later time. */
function readyLater(
  store: MenuList,
  { message = "" }: Partial<UIErrorEntry>,
  { tryAgain }: FailedChange,
): Dialog {
  const time = timeInMessage(message, store.isApp) ?? store.timeModel.restaurantNow;
  return {
    title: isDeliverySession(store)
      ? t("change_delivery_title", "Change in delivery time")
      : t("change_pickup_title", "Change in pickup time"),
    options: {
      undismissible: true,
      isRichText: true,
      normalHtml: withoutHiddenTime(message),
      cancelBtnText: "Cancel",
      okBtnText: "Ok",
      okBtnOnClick: async () => {
        closeDishSheets(store);
        store.timeModel.resetTimeModel();
        if (await setOrderTime(store, time)) await tryAgain?.();
        await store.fetchTimes(time);
      },
    },
  };
}
