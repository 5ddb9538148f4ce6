import { useCallback } from "react";
import type { LayoutChangeEvent, View } from "react-native";
import { useScrollTarget } from "vornix/widgets/scrollers/scroll-targets";
import type { ReservationBoxRefs } from "../form/form-parts";
import { useReservation } from "../use-reservation";

/**
 * Registers a part of the form, so that the reserve button can scroll to it:
 * `<Box {...usePlace("email")}>`. Web pages find it by the name in `section`.
 */
export function usePlace(name: string, section?: ReservationBoxRefs) {
  const { reservationModel: model } = useReservation();
  const addTarget = useScrollTarget(name);
  const ref = useCallback(
    (view: View | null) => {
      if (section) model.reservationContainerRefs[section] = view;
      return addTarget(view);
    },
    [addTarget, model, section],
  );
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    model.setErrorsYPosition(name, nativeEvent.layout.y);
  return { ref, onLayout };
}
