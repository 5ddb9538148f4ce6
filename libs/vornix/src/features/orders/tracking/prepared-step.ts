import { t } from "vornix/foundation/texts";
import type { OrderStatusModel } from "./order-status-model";

interface PreparedStep {
  title: string;
  subTitle: string;
  isCurrent: boolean;
}

const laterText = "We’ll bring your order out when it is ready.";

/** Returns the third step of the tracking. */
export function preparedStep(model: OrderStatusModel): PreparedStep {
  const { isOrderPrepared, isOrderCheckClosed, isOrderCancelled, isCurbsideTogo } = model;
  if (!model.isDynamicVerbiageEnabled) {
    return {
      title: t("label.ot_status.3", "Packing in Progress"),
      subTitle: t("text.ot_status.3", "We are about to bring out your order."),
      isCurrent: isOrderPrepared,
    };
  }
  if (!isCurbsideTogo) {
    // After the check-in, prepared curbside orders can use the same text keys ("3f"), but with
    // other default texts.
    return {
      title: t("label.ot_status.3f", "Ready for Pickup"),
      subTitle: t("text.ot_status.3f", "Your order is packed and waiting."),
      isCurrent: isOrderPrepared,
    };
  }
  const isOpen = Boolean(model.isCheckInAvailable || model.isCheckInAvailableByTimeCondition);
  return {
    ...textsOf(situationOf(model, isOpen), model.checkInAvailableAfter),
    isCurrent: (isOrderPrepared || isOpen) && !isOrderCheckClosed && !isOrderCancelled,
  };
}

/** Returns the suffix of the text keys for the order's situation. */
function situationOf(model: OrderStatusModel, isOpen: boolean) {
  const { isOrderPrepared, isGuestCheckedIn, isPickUpTimePassed } = model;
  if (!isOpen) return isOrderPrepared ? "3d" : "3a";
  if (!isGuestCheckedIn) return isOrderPrepared ? "3e" : "3b";
  if (isPickUpTimePassed) return "3g";
  return isOrderPrepared ? "3f" : "3c";
}

const texts = {
  "3a": ["Get Ready to Check In", null],
  "3b": ["Check In", laterText],
  "3c": ["You’re Checked In", laterText],
  "3d": ["Get Ready to Check In", null],
  "3e": ["Check In", laterText],
  "3f": ["You’re Checked In", laterText],
  "3g": ["Your Food Is on Its Way", "We’ll be out shortly with your order."],
} as const;

function textsOf(situation: keyof typeof texts, lead?: number) {
  const [title, text] = texts[situation];
  const leadText = `You’ll be able to check in ${lead} minutes before your pickup time.`;
  return {
    title: t(`label.ot_status.${situation}`, title),
    subTitle: t(`text.ot_status.${situation}`, text ?? leadText, [lead]),
  };
}
