import { useStore } from "vornix/core/use-store";
import { openReservations } from "vornix/features/restaurants/search/choose-restaurant";
import { Button } from "vornix/ui/elements/button";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { filledLabel, homeButton, homeCaption } from "./home-button";

interface ReserveNowButtonProps {
  isPrimary?: boolean;
}

export function ReserveNowButton({ isPrimary }: ReserveNowButtonProps) {
  const root = useStore();
  return (
    <TrackComp dataLinkInfo="Homescreen|reserve now">
      <Button
        {...homeButton}
        {...(isPrimary && { bg: "secondary.300" })}
        _pressed={{ opacity: 0.8 }}
        _text={{ ...homeCaption, ...(isPrimary && filledLabel) }}
        onPress={() => openReservations(root)}
        variant="HomeScreenCTAreserveNow"
      >
        RESERVE NOW
      </Button>
    </TrackComp>
  );
}
