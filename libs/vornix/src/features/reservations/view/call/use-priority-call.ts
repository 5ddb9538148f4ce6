import moment from "moment";
import { useStore } from "vornix/core/use-store";
import type { AudioDevices, VoiceCall } from "vornix/core/voice-call";
import { phoneOfType } from "vornix/features/restaurants/phone-of-type";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import { getGUID } from "vornix/foundation/identifiers";
import { withinTime } from "vornix/foundation/timing";
import { useIsMounted } from "vornix/widgets/hooks/use-is-mounted";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { bookedDay } from "../../booking/table-times";
import type { ReservationForm } from "../../form/reservation-form";
import { useReservation } from "../../use-reservation";

/** The caller's name for the voice service. */
const caller = "Quarrington";

/** The timeout for fetching the token, and for placing the call, in milliseconds. */
const stepTimeout = 20_000;

type Table = Pick<
  ReservationForm,
  "firstName" | "lastName" | "preferredTime" | "reservationDateinTimestamp" | "reservationTime"
>;

/** Returns the call's parameters. The voice service accepts only strings. */
function callParameters(restaurantPhone: string, table: Table) {
  const time = moment(table.preferredTime, "h:mm A");
  const at = time.isValid() ? ` at ${time.format("hh:mm A")}` : "";
  return {
    restaurantPhone,
    reservationDatetime: `${bookedDay(table)}${at}`,
    guestName: `${table.firstName} ${table.lastName}`,
  };
}

/** Calls the restaurant from within the app. Presses are ignored while a call is being set up. */
export function usePriorityCall() {
  const { appMessages, platformUtil, user } = useStore();
  const { reservationModel: form } = useReservation();
  const { isBusy, once } = useSubmitLock();
  const isMounted = useIsMounted();

  function explainPermission() {
    appMessages.showError(
      "Microphone Permission Required",
      "Please turn on the microphone permissions through the app settings",
      null,
      { okBtnText: "Okay", okBtnOnClick: () => platformUtil.redirectToURL("settings") },
    );
  }

  async function place(restaurantPhone: string) {
    const token = await withinTime(platformUtil.getTwilioAccessToken(caller), stepTimeout);
    const placing = platformUtil.placeVoiceCall(token, callParameters(restaurantPhone, form));
    const [, placed] = await handle(withinTime(placing, stepTimeout));
    if (placed && isMounted.current) showCall(placed.call, placed.audioDevices);
    // Hang up if the call was set up too late, or the screen has closed.
    else inBackground(placing.then(({ call }) => call.disconnect()));
  }

  const showCall = (call: VoiceCall, audioDevices: AudioDevices) =>
    platformUtil.navigateToRoute("/ActiveCallScreen", [
      { name: "callId", value: getGUID() },
      { name: "call", value: call },
      { name: "audioDevices", value: audioDevices },
    ]);

  const callRestaurant = () =>
    once(async () => {
      const phone = phoneOfType(form.restDetails?.contactDetail?.phoneDetail, "Primary");
      if (!phone?.phoneNumber) return;
      const isAllowed = await platformUtil.hasMicrophonePermission();
      user.analyticsModel.dispatchCallForVIPReservationEvent();
      if (isAllowed) await place(String(phone.phoneNumber));
      else explainPermission();
    });
  return { isCalling: isBusy, callRestaurant };
}
