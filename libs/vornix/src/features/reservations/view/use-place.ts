import { useCallback } from "react";
import type { LayoutChangeEvent, View } from "react-native";
import { useScrollTarget } from "vornix/widgets/scrollers/scroll-targets";
import type { ReservationBoxRefs } from "../form/form-parts";
import { useReservation } from "../use-reservation";

/**
 * Marks a part of the form that the reserve button brings into sight when it needs the guest there:
 * `<Box {...usePlace("email")}>`. Web pages know the sections by names of their own.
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
