import { observer } from "mobx-react-lite";
import { WCACWaitTime } from "../details/wcac-wait-time";
import { useVisit } from "./use-visit";

interface VisitPlaceProps {
  title?: string;
  partySizeText: string;
  waitTimeInfo: string;
  /** Hides the picture at the bottom. */
  removeBrandImage?: boolean;
}

/** The visit's restaurant and party size. */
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
