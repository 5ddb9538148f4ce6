import { WaitlistDetailsPage } from "vornix/features/waitlist/view/details/waitlist-details-page";
import { type Navigator, openRoute } from "../../navigation/open-route";
import { readParam } from "../../navigation/route-params";
import type { Route } from "../../navigation/screen-params";

interface WaitlistDetailsProps {
  navigation: Navigator;
  route: Route<"WaitlistDetails">;
}

export const WaitlistDetails = ({ navigation, route }: WaitlistDetailsProps) => (
  <WaitlistDetailsPage
    editEntry={() => openRoute(navigation, "EditWaitlist")}
    goBack={() => navigation.goBack()}
    isNew={readParam(route.params, "showOnJoinBanner") === true}
  />
);
