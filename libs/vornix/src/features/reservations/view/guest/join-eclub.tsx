import { Box } from "vornix/ui/elements/box";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { type Club, ClubBoxes } from "vornix/widgets/inputs/club-boxes";

interface JoinEclubProps {
  subscriptions: readonly string[];
  setSubscriptions: (clubs: string[]) => void;
  secondarySignupSources: readonly Club[];
  disableReservation?: boolean;
}

/** The clubs of the group's other brands, for a form that signs up for them. */
export const JoinEclub = (props: JoinEclubProps) => (
  <Box bg="podBackground" px={4} py={2} variant="confirmationCardLayout">
    <ClubBoxes
      chosen={props.subscriptions}
      inRow={useIsNarrow() ? 2 : 3}
      isDisabled={props.disableReservation}
      onChange={props.setSubscriptions}
      sources={props.secondarySignupSources}
    />
  </Box>
);
