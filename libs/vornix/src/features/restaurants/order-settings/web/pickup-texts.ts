import { t } from "vornix/foundation/texts";

const key = "label.OrderSetting.PickupConfirmationModal";

/** The texts that explain the change of a delivery order to a pickup. */
export const pickupTexts = () => ({
  heading: t(`${key}.Header`, "You have an order in progress."),
  points: [
    t(
      `${key}.Content1`,
      "Your shopping cart contains an unfinished order and you are attempting to change your restaurant location which is outside of the delivery area.",
    ),
    t(
      `${key}.Content2`,
      "You may either complete your delivery order, or choose to pick up your order from your new restaurant location.",
    ),
  ],
});
