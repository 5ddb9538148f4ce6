import { useEffect } from "react";
import { useLatest } from "vornix/ui/elements/use-latest";
import { View } from "vornix/ui/elements/view";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { type Club, ClubBoxes } from "vornix/widgets/inputs/club-boxes";

interface JoinEclubProps {
  subscriptions: readonly string[];
  setSubscriptions: (clubs: string[]) => void;
  secondarySignupSources: readonly Club[];
  disableReservation?: boolean;
  /** Called with the chosen clubs on mount and after each change. */
  secondarySubscriptions?: (clubs: string[]) => void;
}

/** Checkboxes for the clubs of the group's other brands. */
export function JoinEclub(props: JoinEclubProps) {
  const { subscriptions, secondarySubscriptions } = props;
  const report = useLatest(secondarySubscriptions);
  const chosen = subscriptions.join();
  useEffect(() => report.current?.(chosen ? chosen.split(",") : []), [chosen, report]);
  return (
    <View bg="podBackground" px={4} py={2} variant="confirmationCardLayout">
      <ClubBoxes
        chosen={subscriptions}
        inRow={useIsNarrow() ? 2 : 3}
        isDisabled={props.disableReservation}
        onChange={props.setSubscriptions}
        sources={props.secondarySignupSources}
      />
    </View>
  );
}
