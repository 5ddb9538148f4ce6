import ApiServices from "vornix/api/api-services";
import type { CommerceErrors } from "vornix/api/services/cart/commerce-errors";
import type { DialogDescription } from "../dialog";
import { loadAvailability } from "../menu/load-menu";
import type { MenuList } from "../menu-list";
import { openRestaurantSearch } from "../restaurant/open-search";
import type { FailedChange } from "./cart-errors";
import { paragraph } from "./error-texts";
import { askForLaterOrder } from "./lead-time";
import { describeRefusedLines } from "./unavailable-lines";

/** Like `describeCartError`, but for failures in the format of the commerce server. */
export async function describeCommerceFault(
  store: MenuList,
  failure: unknown,
  { tryAgain }: FailedChange = {},
): Promise<DialogDescription | null> {
  const errors = ApiServices.Cart.parseErrors(failure);
  const { faultCode, faultDescription: message } = errors?.faults?.[0] ?? {};
  if (!faultCode) return null;
  store.analyticsModel.dispatchOrderErrorEvent(faultCode, message);
  switch (faultCode) {
    case "sessionExpired":
      return sessionExpired(store);
    case "itemNotAvailable":
      return {
        title: "Something went wrong",
        message: message || "Item not available",
        options: {
          undismissible: true,
          okBtnText: "OK",
          okBtnOnClick: () => void loadAvailability(store),
        },
      };
    case "itemMenuPeriodSwitch":
      return {
        title: "This item cannot be added to cart",
        options: { isRichText: true, i18ResourceString: "error.lunchOnlyItemText" },
      };
    case "asap_not_available_add_item":
      return askForLaterOrder(store, {
        title: "Item(s) Not Available.",
        html: paragraph(message),
        tryAgain,
      });
    case "atg.droplet.DropletException":
      return formFault(store, message, errors?.unAvailableItems);
    default:
      return { title: "Something went wrong", message };
  }
}

const sessionExpired = ({ isApp, rootStore }: MenuList): DialogDescription => ({
  title: "Your session has expired",
  message: "Your session has expired due to inactivity. Kindly create a new order.",
  options: {
    undismissible: true,
    okBtnText: "Ok",
    okBtnOnClick: () => {
      if (isApp) void rootStore.reloadApp();
      else rootStore.platformUtil.navReload();
    },
  },
});

function formFault(
  store: MenuList,
  message: string | undefined,
  lines: CommerceErrors["unAvailableItems"] | undefined,
): DialogDescription | null {
  if (message === "Invalid_restaurantId") {
    if (!store.restaurantId) void openRestaurantSearch(store);
    return null;
  }
  if (!lines) return { title: "Something went wrong", message };
  const dialog = describeRefusedLines(store, lines);
  // Here "Continue" only closes the dialog.
  return { ...dialog, options: { ...dialog.options, okBtnOnClick: undefined } };
}
