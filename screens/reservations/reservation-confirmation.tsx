import { CommonActions } from "@react-navigation/native";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { ReservationConfirmation as Confirmation } from "vornix/features/reservations/view/confirmation/reservation-confirmation";

interface Route {
  key: string;
  name: string;
}

interface ReservationConfirmationProps {
  navigation: {
    addListener(event: "blur", listener: () => void): () => void;
    dispatch(change: (state: { routes: Route[] }) => CommonActions.Action): void;
  };
  route: Route;
}

/** Removes the form from the stack, so that going back skips it. */
export function ReservationConfirmation({ navigation, route }: ReservationConfirmationProps) {
  const { reservation } = useStore();
  useEffect(() => {
    const leaveOut = (isDone: (route: Route) => boolean) =>
      navigation.dispatch((state) => {
        const routes = state.routes.filter((route) => !isDone(route));
        return CommonActions.reset({ ...state, index: routes.length - 1, routes });
      });
    leaveOut(({ name }) => name === "ReserveTable");
    return navigation.addListener("blur", () => {
      // Once the reservation has been cleared, this screen has nothing left to show.
      const isOver = !reservation?.reservationModel.confirmationNumber;
      if (isOver) leaveOut(({ key }) => key === route.key);
    });
  }, [navigation, reservation, route.key]);
  return <Confirmation />;
}
