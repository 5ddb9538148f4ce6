import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { useInsets } from "vornix/ui/overlay/use-insets";
import type { WaitListVisibityRoute } from "../../check-in/check-in-routes";
import type { VisitLink } from "../../check-in/open-visit";
import { PlaceSkeleton } from "../details/waitlist-details-skeleton";
import { WaitlistHeader } from "../details/waitlist-header";
import { CheckbackSoon } from "./checkback-soon";
import { FullVisibility } from "./line/full-visibility";
import { MissingVisit } from "./missing-visit";
import { RemoteCheckin } from "./remote-checkin";
import {
  ClearedWaitlist,
  CompletedWaitlist,
  PartySeated,
  RemovedFromWaitlist,
} from "./status/status-views";
import { WaitlistError } from "./status/waitlist-error";
import { useOpenedVisit } from "./use-opened-visit";

export interface ViewProps {
  goBack: () => void;
  /** Loads the visit again. */
  refreshFunction: () => Promise<void>;
  /** The screen's bottom inset. */
  bottom: number;
}

export const views: Record<WaitListVisibityRoute, (props: ViewProps) => ReactNode> = {
  AUTO_CHECKIN_INPROGRESS: (props) => <RemoteCheckin isUserCheckedin={false} {...props} />,
  AUTO_CHECKIN_ERROR: (props) => <RemoteCheckin isUserCheckedin={false} {...props} />,
  AUTO_CHECKIN_SUCCESS_WO_FWLV: (props) => <RemoteCheckin isUserCheckedin {...props} />,
  FULL_WAITLIST_VISIBILITY: (props) => <FullVisibility {...props} />,
  GUEST_EXCEEDS_WAITLIST_POSITION_THRESHOLD: (props) => <CheckbackSoon {...props} />,
  GUEST_NOTIFIED: () => <ClearedWaitlist />,
  GUEST_ALREADY_SEATED: () => <PartySeated />,
  GUEST_WAITLIST_COMPLETED: () => <CompletedWaitlist />,
  GUEST_WAITLIST_CANCELLED: () => <RemovedFromWaitlist />,
  GET_WAITLIST_DETAILS_ERROR: (props) => <WaitlistError {...props} />,
};

/** The app's check-in screen. */
export const CheckInPage = observer(function CheckInPage({
  goBack,
  ...link
}: VisitLink & Pick<ViewProps, "goBack">) {
  const { route, times, isLoading, refresh } = useOpenedVisit(link);
  const { bottom } = useInsets();
  const title =
    route === "FULL_WAITLIST_VISIBILITY"
      ? t("text.fwlv.header", "Waitlist Details")
      : t("text.rc.header", "Waitlist Details");
  return (
    <Box bg="waitlistStatusScreenBg" flex={1}>
      <WaitlistHeader closeFunction={goBack} title={title} />
      <Divider />
      {route ? (
        <Box flex={1} key={times}>
          {views[route]({ goBack, bottom, refreshFunction: refresh })}
        </Box>
      ) : isLoading ? (
        <PlaceSkeleton />
      ) : (
        <MissingVisit onTryAgain={() => void refresh()} />
      )}
    </Box>
  );
});
