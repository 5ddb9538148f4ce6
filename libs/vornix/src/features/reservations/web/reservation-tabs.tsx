import { observer } from "mobx-react-lite";
import { useEffect, useRef } from "react";
import type { View } from "react-native";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { HStack } from "vornix/ui/elements/stack";
import { useIsBannerPending } from "vornix/widgets/hooks/use-header-height";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { useReservation } from "../use-reservation";
import { TabButton } from "./tab-button";
import { myReservations } from "./tab-in-address";
import { usePageName } from "./use-page-name";

/** The tabs for the form and for the guest's reservations. */
export const ReservationTabs = observer(function ReservationTabs() {
  const { platformUtil, user } = useStore();
  const reservation = useReservation();
  const { reservationModel: model } = reservation;
  const name = usePageName();
  const bar = useRef<View>(null);
  const isBannerComing = useIsBannerPending();
  useEffect(() => {
    // Don't scroll if the page returns to a stored scroll position.
    if (isBannerComing || history.state?.top) return;
    const element = bar.current as unknown as Element | null;
    element?.scrollIntoView?.({ behavior: "smooth", block: "start" });
  }, [isBannerComing]);

  function report(page: string) {
    const pageName = name(page);
    user.analyticsModel.setPageAnalyticsDetails({ pageName, pageType: pageName });
    user.analyticsModel.dispatchPageViewEvent(pageName);
  }
  function openForm() {
    report("reservations");
    platformUtil.removeUrlParam("tab");
    model.tabReserveTable = true;
    return reservation.tables.search();
  }
  function openList() {
    report("my reservations");
    // The parameter keeps this tab open after a reload.
    platformUtil.addUrlParam("tab", myReservations);
    model.tabReserveTable = false;
  }
  return (
    <HStack
      bg="reservationsTopTabsBg"
      height={{ base: "49px", md: "54px" }}
      justifyContent="center"
      ref={bar}
    >
      <HStack maxWidth={{ md: "740px", lg: "860px" }} role="tablist" width="100%">
        <TrackComp dataLinkInfo="Reserve a Table CTA">
          <TabButton
            isActive={model.tabReserveTable}
            onPress={() => inBackground(openForm())}
            title={t("reservation_cta_reserve_a_table", "Reserve a Table")}
          />
        </TrackComp>
        <TrackComp dataLinkInfo="My Reservations CTA">
          <TabButton
            isActive={!model.tabReserveTable}
            onPress={openList}
            title={t("reservation_cta_my_reservations", "My Reservations")}
          />
        </TrackComp>
      </HStack>
    </HStack>
  );
});
