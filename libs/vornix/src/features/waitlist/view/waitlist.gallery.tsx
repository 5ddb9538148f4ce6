import { runInAction } from "mobx";
import type { ReactNode } from "react";
import type { WaitlistRestaurant } from "vornix/api/types/waitlist-types";
import {
  RestaurantsStage,
  restaurants,
} from "vornix/features/restaurants/search/testing/restaurants-stage";
import type { JoinWaitlist } from "../join-waitlist";
import { ChangeLocationAndPartyAlert } from "./alerts/change-location-and-party-alert";
import { WaitlistDetailsPage } from "./details/waitlist-details-page";
import { EditWaitlistMobile } from "./edit/edit-waitlist-mobile";
import { JoinWaitlistPage } from "./join/join-waitlist-page";
import { JoinWaitlistSkeleton } from "./join/join-waitlist-skeleton";

const [{ restaurantNumber, restaurantName, contactDetail }] = restaurants;
const restaurant: WaitlistRestaurant = {
  restaurantNumber,
  restaurantName,
  contactDetail,
  orderAheadEnabled: true,
  partySizeInfo: { restMinPartySize: 1, restMaxPartySize: 10, restDefaultPartySize: 2 },
  promoInfo: {
    enableWebaheadPromo: true,
    webAheadPromoMessage: "Enjoy a glass of wine while you wait.",
    webAheadPromoThreshold: 20,
  },
};
const statuses = ["AVAILABLE", "NO_WAIT", "LONGER_WAIT", "RESTRICT_WAIT"];
const guest = {
  firstName: "Ana",
  lastName: "Ortega",
  email: "ana@example.com",
  phoneNumber: "(407) 555-0142",
};

type Entry = Partial<JoinWaitlist["joinWaitlistModel"]>;

/** Replaces requests, because the gallery has no services. */
const silent = async () => {};

const Waiting = ({ children, entry }: { children: ReactNode; entry: Entry }) => (
  <RestaurantsStage
    isScreen
    prepare={(store) => {
      const waitlist = store.joinWaitlist as JoinWaitlist;
      for (const name of ["getJoinWaitListData", "getWaitlist", "getEditWaitlistData"]) {
        Object.defineProperty(waitlist, name, { value: silent });
      }
      runInAction(() => {
        store.user.sessionDetails = { restaurantDetails: { restaurantNumber } } as never;
        Object.assign(waitlist.joinWaitlistModel, {
          restaurantDetail: restaurant,
          estimatedTime: { waitListAutoRemoveMinutes: 15 },
          waitListTimeDetails: Array.from({ length: 10 }, (_, index) => ({
            partySize: index + 1,
            lowQuote: 20,
            highQuote: 30,
            waitTimeStatus: statuses[Math.max(0, index - 3)],
          })),
          partySize: 2,
          lowQuote: "20",
          highQuote: "30",
          pdfMenuUrl: "menu.pdf",
          ...entry,
        });
      });
    }}
  >
    {children}
  </RestaurantsStage>
);

const leave = () => {};
const entry = { waitListId: "w1", waitListPositionValue: 3, ...guest };

export const Join = () => (
  <Waiting entry={{}}>
    <JoinWaitlistPage goBack={leave} showEntry={leave} />
  </Waiting>
);

export const NoWait = () => (
  <Waiting entry={{ partySize: 5, ...guest }}>
    <JoinWaitlistPage goBack={leave} showEntry={leave} />
  </Waiting>
);

export const Loading = () => (
  <Waiting entry={{}}>
    <JoinWaitlistSkeleton />
  </Waiting>
);

export const Joined = () => (
  <Waiting entry={entry}>
    <WaitlistDetailsPage editEntry={leave} goBack={leave} isNew />
  </Waiting>
);

export const Edit = () => (
  <Waiting entry={entry}>
    <EditWaitlistMobile goBack={leave} />
  </Waiting>
);

export const AskToLeave = () => (
  <Waiting entry={entry}>
    <ChangeLocationAndPartyAlert
      handleChange={leave}
      isLocationAlert
      isOpen
      onClose={leave}
      waitlistRestaurantDetails={{ restaurantName }}
    />
  </Waiting>
);

export const ChangeParty = () => (
  <Waiting entry={entry}>
    <ChangeLocationAndPartyAlert
      handleChange={leave}
      isOpen={false}
      isOpenPartyActionSheet
      isPartyAlert
      onClose={leave}
    />
  </Waiting>
);
