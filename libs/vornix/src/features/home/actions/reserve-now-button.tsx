import { useStore } from "vornix/core/use-store";
import { Button } from "vornix/ui/elements/button";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { openReservations } from "../../restaurants/search/choose-restaurant";
import { filledLabel, homeButton, homeCaption } from "./home-button";

interface ReserveNowButtonProps {
  /** It stands above the order button, and is filled in its place. */
  leadsBlock?: boolean;
}

/** Leads to a table at a certain time. */
export function ReserveNowButton({ leadsBlock }: ReserveNowButtonProps) {
  const root = useStore();
  return (
    <TrackComp dataLinkInfo="Homescreen|reserve now">
      <Button
        {...homeButton}
        {...(leadsBlock && { bg: "secondary.300" })}
        _pressed={{ opacity: 0.8 }}
        _text={{ ...homeCaption, ...(leadsBlock && filledLabel) }}
        onPress={() => openReservations(root)}
        variant="HomeScreenCTAreserveNow"
      >
        RESERVE NOW
      </Button>
    </TrackComp>
  );
}
