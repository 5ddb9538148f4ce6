import { observer } from "mobx-react-lite";
import { WCACWaitTime } from "../details/wcac-wait-time";
import { useVisit } from "./use-visit";

interface VisitPlaceProps {
  title?: string;
  partySizeText: string;
  waitTimeInfo: string;
  /** Leaves out the laid table at the foot. */
  removeBrandImage?: boolean;
}

/** Where the party of the visit waits, and how many they are. */
export const VisitPlace = observer(function VisitPlace(props: VisitPlaceProps) {
  const { partySize, restaurantDetails } = useVisit().waitListVisibilityModel;
  const { restaurantName = "", contactDetail } = restaurantDetails ?? {};
  return (
    <WCACWaitTime
      address={contactDetail?.address}
      hideWaitTime
      partySize={partySize}
      restName={restaurantName}
      {...props}
    />
  );
});
