import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { reserveAt } from "../choose-restaurant";
import { LocationListItemButton } from "./location-list-item-button";

interface ReservationCTAProps {
  restaurantNumber?: number | string;
  isByState: boolean;
}

/** The button that opens reservations at the restaurant. */
export function ReservationCTA({ restaurantNumber = "", isByState }: ReservationCTAProps) {
  const root = useStore();
  return (
    <LocationListItemButton
      buttonLabel={t("label.restdetails.waitlist.reservenow", "RESERVE NOW")}
      buttonProps={{
        bg: isByState ? "secondary.300" : "transparent",
        borderColor: "secondary.300",
        borderWidth: 1,
      }}
      onPressAction={() => void reserveAt(root, restaurantNumber)}
      textProps={{ color: isByState ? "white" : "secondary.300" }}
      trackedAs="reservations | location search"
    />
  );
}
