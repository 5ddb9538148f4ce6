import moment from "moment";
import type { IconName } from "vornix/assets/icon-names";
import { t } from "vornix/foundation/texts";
import type { OrderStatusModel } from "./order-status-model";
import { ORDER_STATUS } from "./order-status-names";
import { preparedStep } from "./prepared-step";

const { CHECK_OPEN, OPEN, FIREDTOKITCHEN, PREPARED, CHECK_CLOSED, CLOSED } = ORDER_STATUS;

export interface TrackingStep {
  statusIconName: IconName;
  title: string;
  subTitle: string;
  isCompleted: boolean;
  isCurrent: boolean;
  isLast: boolean;
  /**
   * The time of this step's status, on the restaurant's clock. Empty if the order hasn't had that
   * status.
   */
  time: string;
  timeMessage?: string;
}

/** Returns the steps of an order, from its receipt to the pickup. */
export function trackingSteps(model: OrderStatusModel): TrackingStep[] {
  const { isOrderCheckOpen, isOrderFiredToKitched, isOrderPrepared, isOrderCheckClosed } = model;
  const reached = [
    isOrderCheckOpen,
    isOrderFiredToKitched,
    isOrderPrepared,
    isOrderCheckClosed,
  ].indexOf(true);
  const { isCurrent: isAtThird, ...texts } = preparedStep(model);
  return [
    {
      statusIconName: "order-received-check",
      title: t("label.ot_status.1", "Order Received"),
      subTitle: t("text.ot_status.1", "Your order has been received."),
      isCompleted: isAtThird || reached > 0,
      isCurrent: isOrderCheckOpen && !isAtThird,
      isLast: false,
      time: timeOf(model, CHECK_OPEN, OPEN),
    },
    {
      statusIconName: "order-preparing-satus",
      title: t("label.ot_status.2", "Preparation"),
      subTitle: t("text.ot_status.2", "Your food is being prepared."),
      isCompleted: isAtThird || reached > 1,
      isCurrent: isOrderFiredToKitched && !isAtThird,
      isLast: false,
      time: timeOf(model, FIREDTOKITCHEN),
    },
    {
      statusIconName: "order-packing-progress-status",
      ...texts,
      isCompleted: reached > 2,
      isCurrent: isAtThird,
      isLast: false,
      time: timeOf(model, PREPARED),
      timeMessage: model.timeMessageForPackingInProgress,
    },
    {
      statusIconName: "order-picked-up-status",
      title: t("label.ot_status.4", "Order picked up"),
      subTitle: t("text.ot_status.4", "Your order has been picked up."),
      isCompleted: reached === 3,
      isCurrent: isOrderCheckClosed,
      isLast: true,
      time: timeOf(model, CHECK_CLOSED, CLOSED),
    },
  ];
}

function timeOf({ _checkSummary }: OrderStatusModel, ...wanted: string[]) {
  const { statuses } = _checkSummary?.orderHistory?.statusHistory ?? {};
  const entry = statuses?.find(({ status }) => wanted.includes(status));
  return entry ? moment.parseZone(entry.dateTime, moment.ISO_8601).format("h:mm A") : "";
}
