import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { ReservationsPage } from "vornix/features/reservations/view/reservations-page";
import { type Navigator, openRoute } from "../../navigation/open-route";
import { readParam } from "../../navigation/route-params";
import type { Route } from "../../navigation/screen-params";
import { brandTabs } from "../frame/brand-tabs";

interface ReservationsWithTopTabsProps {
  navigation: Navigator & Record<"replaceParams" | "setParams", (params: object) => void>;
  route: Route<"ReservationsWithTopTabs">;
}

/** The reservations page. A link to change or cancel a reservation takes effect once. */
export const ReservationsWithTopTabs = observer(function ReservationsWithTopTabs(
  props: ReservationsWithTopTabsProps,
) {
  const { navigation, route } = props;
  const linked = readParam(route.params, "confirmationNumber");
  const isCancellation = readParam(route.params, "action") === "cancel";
  const [cancelledNumber, setCancelledNumber] = useState<string>();
  const isInTabs = brandTabs(useStore()).containReservations;
  // The tab keeps its parameters after a visit, so clear them.
  useEffect(() => {
    if (!isInTabs) return;
    return () => navigation.replaceParams({});
  }, [isInTabs, navigation]);
  useEffect(() => {
    if (!linked) return;
    navigation.setParams({ action: undefined, confirmationNumber: undefined });
    if (isCancellation) setCancelledNumber(linked);
    else openRoute(navigation, "ReserveTable", { confirmationNumber: linked });
  }, [linked, isCancellation, navigation]);
  return (
    <ReservationsPage
      cancelledNumber={isCancellation ? linked : cancelledNumber}
      isInTabs={isInTabs}
      isRedirecting={Boolean(linked) && !isCancellation}
      onCancellationEnd={(ended) =>
        setCancelledNumber((asked) => (asked === ended ? undefined : asked))
      }
      reservationDate={readParam(route.params, "reservationDate")}
      tabIndex={Number(readParam(route.params, "tabIndex", 0)) || 0}
    />
  );
});
