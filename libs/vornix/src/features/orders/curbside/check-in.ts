import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import { errorMessageOf } from "vornix/api/errors/first-error";
import { showIfOutcomeUnknown } from "vornix/core/messages/show-if-outcome-unknown";
import { ERROR_STRINGS } from "vornix/foundation/error-texts";
import { inBackground } from "vornix/foundation/guards/in-background";
import { resolveOutcome, shortPauses } from "vornix/foundation/guards/unknown-outcome";
import { handle } from "vornix/foundation/handle";
import { t } from "vornix/foundation/texts";
import { endReminder } from "../arrival/reminder";
import { channelOf } from "../check/channel";
import { ORDER_STATUS } from "../tracking/order-status-names";
import { namePage, reportFailure } from "./check-in-events";
import type { Curbside } from "./curbside";
import type { CurbsideModel } from "./curbside-model";

const { CHECK_OPEN, OPEN, FIREDTOKITCHEN, PREPARED } = ORDER_STATUS;
const awaited: (string | undefined)[] = [CHECK_OPEN, OPEN, FIREDTOKITCHEN, PREPARED];

/** Sends the guest's vehicle and parking spot to the restaurant. Shows a dialog if that fails. */
export async function checkIn(store: Curbside) {
  const { curbsideModel: model, analyticsModel, rootStore } = store;
  const { platformUtil, appMessages } = rootStore;
  // The form's button can still be pressed while the confirmation replaces the form.
  if (!awaited.includes(model.orderStatus)) return;
  analyticsModel.dispatchCurbsideCTAClick({ CTAName: "Check in" });
  if (!model.isCheckinDataValid()) return;

  const { curbsideToken } = model;
  const sent = ApiServices.Curbside.checkIn(requestOf(model), channelOf(rootStore));
  // Shows the spinner until the result is known.
  const [failure, response] = await handle(
    rootStore.cover(resolveOutcome(sent, () => findCheckIn(curbsideToken), shortPauses)),
  );
  const complete = (outcome: object) =>
    platformUtil.dispatchEvent("AnalyticsEvent", "curbsideComplete", outcome);
  if (failure) {
    const error = reasonOf(failure);
    complete({ checkinSuccess: false, error });
    reportFailure(store);
    if (showIfOutcomeUnknown(appMessages, failure)) return;
    const title = store.isCurrent(curbsideToken)
      ? ERROR_STRINGS.SORRY_SOMETHING_WENT_WRONG
      : t("text.curbside.other_order", "Your Other Order");
    appMessages.showError(title, error, null, { okBtnText: "Close" });
    return;
  }
  complete({ checkinSuccess: true });
  inBackground(endReminder(platformUtil, curbsideToken));
  // A link may have opened another order's check-in by now.
  if (!store.isCurrent(curbsideToken)) return;
  store.dropLateResponses();
  namePage(store, "curbside checkin success page");
  runInAction(() => {
    store.curbsideCheckInTime = response.header?.timeStamp ?? null;
    model.updateOrderStatus("JUST_CHECKED_IN");
  });
}

/** Returns the order's check if it says that the guest is checked in. */
async function findCheckIn(token: string | null) {
  const check = await ApiServices.Curbside.getCheckSummary(token ?? undefined, 0);
  return check?.orderSummary?.checkInDateTime ? check : undefined;
}

function requestOf(model: CurbsideModel) {
  const { corporationID, locationNumber } = model.checkSummary?.orderSummary ?? {};
  return {
    orderIDs: { orderID: [{ ID: model.voskOrderID, source: "VOSK" }] },
    corporationID,
    locationNumber,
    vehicleInformation: {
      vehicleColor: model.vehicleColor?.toLowerCase(),
      vehicleType: model.vehicleType?.toLowerCase(),
    },
    ...(model.parkingSpotNumberVisible
      ? { ParkingSpot: String(model.parkingSpotValue) }
      : { ParkingDescription: model.parkingDescription }),
    CheckInSource: model.checkInSource,
  };
}

const reasonOf = (failure: unknown) =>
  errorMessageOf(failure) || "We couldn't check you in. Please try again.";
