import { runInAction } from "mobx";
import { useState } from "react";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { Root } from "vornix/core/root";
import type { VoiceCall } from "vornix/core/voice-call";
import { Stage } from "../../../../../../gallery/stage";
import { Reservation } from "../reservation";
import { ActiveCall } from "./call/active-call";
import { PriorityReservation } from "./call/priority-reservation";
import { DOB } from "./guest/dob";
import { NoReservations } from "./mine/no-reservations";
import { ReservationModal } from "./reservation-modal";
import { SelectTime } from "./table/select-time";

/** Fills the store with free times. The chosen one has several seating options. */
function prepare(store: Root) {
  const reservation = new Reservation(store);
  const { reservationModel: model } = reservation;
  runInAction(() => {
    store.common._appAttributes = { currentConceptCode: store.styleCode } as AppAttributes;
    store.reservation = reservation;
  });
  model.preferredTime = "6:30 PM";
  model.restTimeSlotsResp = { startTime: "17:00", endTime: "21:00", interval: 30 };
  model.restAvailableSlotsResp = ["17:30", "18:00", "18:30", "19:30"].map((time) => ({
    time: `${time}:00`,
    seatingTypes: time < "19" ? ["STANDARD", "PATIO", "HIGH_TOP"] : ["STANDARD"],
  }));
  model.reservationTime = "18:30:00";
  model.seatingOptions = ["STANDARD", "PATIO", "HIGH_TOP"];
  model.selectedSeatingOption = "PATIO";
}

export const Times = () => (
  <Stage prepare={prepare}>
    <SelectTime />
    <DOB />
  </Stage>
);

export const NothingFree = () => (
  <Stage prepare={prepare}>
    <PriorityReservation />
    <NoReservations isLoading={false} onNewReservation={() => {}} />
  </Stage>
);

export const Notice = () => (
  <Stage isScreen prepare={prepare}>
    <ReservationModal
      bodyText="Please note: Reservations pertain to indoor seating only. Deck seating is not able to be reserved."
      keyExists
    />
  </Stage>
);

const ringing: VoiceCall = {
  getState: () => "ringing",
  on: () => {},
  off: () => {},
  mute: async () => {},
  disconnect: async () => {},
};

export function Call() {
  const [isOver, setIsOver] = useState(false);
  return (
    <Stage isScreen prepare={prepare}>
      {isOver ? null : (
        <ActiveCall
          audioDevices={{ audioDevices: [{ type: "speaker", select: async () => {} }] }}
          call={ringing}
          onEnd={() => setIsOver(true)}
        />
      )}
    </Stage>
  );
}
