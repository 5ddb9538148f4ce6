import { runInAction } from "mobx";
import type { ReactNode } from "react";
import type { Visit } from "vornix/api/types/waitlist-types";
import {
  RestaurantsStage,
  restaurants,
} from "vornix/features/restaurants/search/testing/restaurants-stage";
import { Box } from "vornix/ui/elements/box";
import { useInsets } from "vornix/ui/overlay/use-insets";
import type { WaitListVisibityRoute } from "../../check-in/check-in-routes";
import { WaitListVisibility } from "../../check-in/wait-list-visibility";
import { WaitlistHeader } from "../details/waitlist-header";
import { views } from "./check-in-page";

const party = (placeInWaitlist: number, more: Partial<Visit> = {}): Visit => ({
  id: String(placeInWaitlist),
  guest: { guestID: String(placeInWaitlist), lastName: "Castillo" },
  kind: placeInWaitlist % 2 ? "WebAhead" : "WalkIn",
  partySize: 2 + (placeInWaitlist % 4),
  placeInWaitlist,
  status: placeInWaitlist % 3 ? "Arrived" : "NotYetArrived",
  ...more,
});
const own = party(3, { partySize: 4, status: "Arrived" });
const line = [party(1), party(2), own, ...[4, 5, 6, 7, 8].map((place) => party(place))];

function show(route: WaitListVisibityRoute, more: object = {}) {
  return () => (
    <RestaurantsStage
      isScreen
      prepare={(store) => {
        const visit = new WaitListVisibility(store);
        store.waitListVisibility = visit;
        const { waitListVisibilityModel: model } = visit;
        const features = { orderAheadEnabled: true, waitlistCheckinEnabled: true };
        runInAction(() => {
          model.setRestaurantDetails({ ...restaurants[0], features } as never);
          model.setVisitData(own);
          model.setFullWaitlist({ visits: { visit: line } });
          Object.assign(model, { pdfMenuUrl: "menu.pdf", ...more });
          visit.route = route;
        });
      }}
    >
      <Frame>{(bottom) => views[route]({ bottom, goBack, refreshFunction: wait })}</Frame>
    </RestaurantsStage>
  );
}

const goBack = () => {};
const wait = () => new Promise<void>((resolve) => setTimeout(resolve, 1000));

const Frame = ({ children }: { children: (bottom: number) => ReactNode }) => (
  <Box bg="waitlistStatusScreenBg" flex={1}>
    <WaitlistHeader closeFunction={goBack} />
    {children(useInsets().bottom)}
  </Box>
);

export const BeforeArrival = show("AUTO_CHECKIN_INPROGRESS");
export const NoPosition = show("AUTO_CHECKIN_INPROGRESS", { showLocationPermissionModal: true });
export const CheckedIn = show("AUTO_CHECKIN_SUCCESS_WO_FWLV");
export const Line = show("FULL_WAITLIST_VISIBILITY");
export const LineAfterCheckIn = show("FULL_WAITLIST_VISIBILITY", {
  showJoinWaitlistSuccessModal: true,
});
export const Leaving = show("FULL_WAITLIST_VISIBILITY", { showLeaveWaitlistModal: true });
export const FarDownTheLine = show("GUEST_EXCEEDS_WAITLIST_POSITION_THRESHOLD");
export const TableReady = show("GUEST_NOTIFIED");
export const Seated = show("GUEST_ALREADY_SEATED");
export const Removed = show("GUEST_WAITLIST_CANCELLED");
export const Missing = show("GET_WAITLIST_DETAILS_ERROR", {
  wlErrorCode: "Still Processing",
  wlErrorMessage:
    "We are still processing your waitlist request, please try and checkin again in sometime",
});
