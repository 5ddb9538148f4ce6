import { parseErrors } from "vornix/api/services/cart/commerce-errors";
import type { Messages } from "vornix/core/messages/messages";
import type { PlatformUtil } from "vornix/core/platform-util";
import { Logger } from "vornix/foundation/logger";
import { PlatformType } from "vornix/foundation/platform-type";
import { t } from "vornix/foundation/texts";

const asapFaults = ["asap_not_available", "asap_not_available_pickup"];

const reasonKey = "asapNotAvailableText";

/** What the caller can do about unavailable dishes. */
interface RecoveryActions {
  closeTimeSheet(): void;
  /** Called if the guest continues without the unavailable dishes. */
  setTimeAgain(): Promise<unknown>;
}

/** Handles an error that rejects an order or its time. Returns true if it knows the reason. */
export function handleRefusal(
  error: unknown,
  platformUtil: PlatformUtil,
  messages: Messages,
  recovery: RecoveryActions,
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
      recovery.closeTimeSheet();
      offerToRemoveItems(names, messages, () =>
        recovery
          .setTimeAgain()
          .then(() => platformUtil.redirectToURL("/menu"))
          .catch(Logger.log),
      );
    })
    .catch(Logger.log);
  return true;
}

/** Shows the stored reason why the soonest time was refused, and deletes it. */
export async function showRefusalReason(platformUtil: PlatformUtil, messages: Messages) {
  const reason = await platformUtil.getFromSessionStorage(reasonKey);
  if (reason === null) return;
  await platformUtil.removeFromSessionStorage(reasonKey);
  messages.showError(t("text.site.refused_time.title", "Please choose another time"), reason);
}

const saveAll = (platformUtil: PlatformUtil, texts: Record<string, string | undefined>) =>
  Promise.all(
    Object.entries(texts).map(([key, text]) => platformUtil.saveInSessionStorage(key, text ?? "")),
  );

function offerToRemoveItems(names: string[], messages: Messages, goOn: () => void) {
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
