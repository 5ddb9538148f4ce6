import type { Checkout } from "vornix/features/checkout/checkout";
import { isAsapChosen } from "vornix/features/restaurants/order-settings/asap-choices";
import { chooseShown } from "vornix/features/restaurants/order-settings/view/shown-slot";
import { inBackground } from "vornix/foundation/guards/in-background";

/* What the buttons of the sheet for the order's time do. */

/** Reloads the free times, then opens the sheet to choose one. */
export async function openTimeSheet(checkout: Checkout) {
  await checkout.fetchTimes();
  checkout.timeModel.setTimeModalShown(true);
}

type Sheet = Pick<Checkout, "timeModel">;

/** A full time can't be replaced by ASAP. */
export const isSheetAsap = ({ timeModel }: Sheet) =>
  !timeModel.isCapacityError && isAsapChosen(timeModel);

/** Selects the displayed time. `chosenTime` is the one that the guest has chosen, if any. */
export const takeTime = (sheet: Sheet, chosenTime: string | null) =>
  chooseShown(sheet.timeModel, chosenTime, isSheetAsap(sheet));

/** Closes the sheet without saving, and selects the order's own time again. */
export function closeWithoutSaving(checkout: Checkout) {
  const { timeModel } = checkout;
  if (timeModel.dropChoice()) inBackground(checkout.fetchTimes());
  timeModel.setTimeModalShown(false);
}
