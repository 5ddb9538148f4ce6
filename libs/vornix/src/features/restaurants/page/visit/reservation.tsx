import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { reserveAt } from "../../search/choose-restaurant";
import { usePageModel } from "../use-page-model";
import { VisitButton } from "./visit-button";

/** The button that opens reservations, here or on another site. */
export const Reservation = observer(function Reservation() {
  const root = useStore();
  const model = usePageModel();
  const isPhoneApp = useIsPhoneApp();
  const restaurant = model.selectedRestaurantInLocation;
  const elsewhere =
    model.externalReservationTempLink() && restaurant?.actionButtonLinks?.tmpReservationsLnkTxt;
  if (!restaurant) return null;
  return (
    <VisitButton
      onPress={() =>
        isPhoneApp || !elsewhere
          ? reserveAt(root, restaurant.restaurantNumber)
          : root.platformUtil.goToURL(restaurant.actionButtonLinks?.tmpReservationsLnkURL ?? "")
      }
      trackedAs="reservations sidebar cta"
    >
      {elsewhere || t("label.restdetails.waitlist.reservenow", "Reserve Now")}
    </VisitButton>
  );
});
