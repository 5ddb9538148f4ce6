import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { reserveAt } from "../../search/choose-restaurant";
import { usePageModel } from "../page-record";
import { VisitButton } from "./visit-button";

/** Leads to a table at the restaurant. */
export const Reservation = observer(function Reservation() {
  const root = useStore();
  const model = usePageModel();
  const restaurant = model.selectedRestaurantInLocation;
  const elsewhere =
    model.externalReservationTempLink() && restaurant?.actionButtonLinks?.tmpReservationsLnkTxt;
  if (!restaurant) return null;
  return (
    <VisitButton
      onPress={() => reserveAt(root, restaurant.restaurantNumber)}
      trackedAs="reservations sidebar cta"
    >
      {elsewhere || t("label.restdetails.waitlist.reservenow", "Reserve Now")}
    </VisitButton>
  );
});
