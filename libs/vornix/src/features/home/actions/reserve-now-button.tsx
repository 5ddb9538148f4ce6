import { useStore } from "vornix/core/use-store";
import { Button } from "vornix/ui/elements/button";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { openReservations } from "../../restaurants/search/choose-restaurant";
import { homeButton, homeCaption } from "./home-button";

/** Leads to a table at a certain time. */
export function ReserveNowButton() {
  const root = useStore();
  return (
    <TrackComp dataLinkInfo="Homescreen|reserve now">
      <Button
        {...homeButton}
        _pressed={{ opacity: 0.8 }}
        _text={homeCaption}
        onPress={() => openReservations(root)}
        variant="HomeScreenCTAreserveNow"
      >
        RESERVE NOW
      </Button>
    </TrackComp>
  );
}
