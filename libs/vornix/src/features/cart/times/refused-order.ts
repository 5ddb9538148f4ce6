import { parseErrors } from "vornix/api/services/cart/commerce-errors";
import type { Messages } from "vornix/core/messages/messages";
import type { PlatformUtil } from "vornix/core/platform-util";
import { Logger } from "vornix/foundation/logger";
import { PlatformType } from "vornix/foundation/platform-type";
import { t } from "vornix/foundation/texts";

const asapFaults = ["asap_not_available", "asap_not_available_pickup"];

const reasonKey = "asapNotAvailableText";

/** What can be done about it where the failure comes from. */
interface WaysOut {
  closeTimeSheet(): void;
  /** Sends the time once more; the server then drops the dishes that it can't have. */
  setTimeAgain(): Promise<unknown>;
}

/**
 * Deals with an order, or with a new time for one, that the commerce server has refused: the site's
 * cart page learns the reason through the session storage. Answers whether the failure was one of
 * these; what it starts goes on by itself.
 */
export function handleRefusal(
  error: unknown,
  platformUtil: PlatformUtil,
  messages: Messages,
  waysOut: WaysOut,
): boolean {
  const { faults, unAvailableItems } = parseErrors(error) ?? {};
  if (!faults?.length) return false;

  const asapFault = faults.find(({ faultCode = "" }) => asapFaults.includes(faultCode));
  if (asapFault) {
    const reason = {
      [reasonKey]: asapFault.faultDescription,
      asapErrorFlag: asapFault.faultCode,
      errorModal: "#asapEnabled-Errormodal",
    };
    saveAll(platformUtil, reason)
      .catch(Logger.log)
      .finally(() => platformUtil.redirectToURL("/cart"));
    return true;
  }

  const [{ faultCode, faultDescription }] = faults;
  const isCouponFault = faultCode === "atg.droplet.DropletException";
  if (isCouponFault && faultDescription?.includes("This coupon valid till")) {
    messages.showError("Error", faultDescription);
    return true;
  }

  if (!unAvailableItems?.length) return false;
  const names = unAvailableItems.map(({ displayName = "" }) => displayName);
  const reason = {
    dterrorid_array: unAvailableItems.map(({ id }) => id).join(","),
    errorModal: "#ordertype-errormodal",
    unavailableItems: names.join(","),
  };
  saveAll(platformUtil, reason)
    .then(() => {
      if (platformUtil.PLATFORM_TYPE !== PlatformType.WEB) return;
      waysOut.closeTimeSheet();
      offerToGoOnWithout(names, messages, () =>
        waysOut
          .setTimeAgain()
          .then(() => platformUtil.redirectToURL("/menu"))
          .catch(Logger.log),
      );
    })
    .catch(Logger.log);
  return true;
}

/** Tells a guest who was led back to the cart why, once. */
export async function tellRefusal(platformUtil: PlatformUtil, messages: Messages) {
  const reason = await platformUtil.getFromSessionStorage(reasonKey);
  if (reason === null) return;
  await platformUtil.removeFromSessionStorage(reasonKey);
  messages.showError(t("text.site.refused_time.title", "Please choose another time"), reason);
}

const saveAll = (platformUtil: PlatformUtil, texts: Record<string, string | undefined>) =>
  Promise.all(
    Object.entries(texts).map(([key, text]) => platformUtil.saveInSessionStorage(key, text ?? "")),
  );

function offerToGoOnWithout(names: string[], messages: Messages, goOn: () => void) {
  const message = t(
    "error.items_not_available_info_checkout",
    "Sorry! One or more items in your order are currently unavailable. If you continue, the following item(s) will be removed from your cart.",
  );
  messages.showError("Item(s) Not Available.", message, names, {
    undismissible: true,
    okBtnText: "Continue",
    okBtnOnClick: goOn,
    isRichText: true,
    i18ResourceString: "error.items_not_available_info",
  });
}
