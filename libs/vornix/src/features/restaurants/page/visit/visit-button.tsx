import { Pressable } from "vornix/ui/elements/pressable";
import { Spinner } from "vornix/ui/elements/spinner";
import { Text } from "vornix/ui/elements/text";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

interface VisitButtonProps {
  children: string;
  onPress: () => unknown;
  disabled?: boolean;
  /** The button's name in the analytics reports. */
  trackedAs?: string;
}

/**
 * The button for the waitlist or for reservations. It ignores further presses while `onPress` runs.
 */
export function VisitButton({ children, onPress, disabled, trackedAs }: VisitButtonProps) {
  const { isBusy, once } = useSubmitLock();
  const button = (
    <Pressable
      _pressed={{ opacity: 0.8 }}
      accessibilityLabel={children}
      disabled={disabled}
      minHeight="48px"
      onPress={() => once(onPress)}
      role="button"
      variant="restaurantDetails_RestWaitlist_JoinWaitlistButton"
    >
      {isBusy ? (
        <Spinner color="white" size="sm" />
      ) : (
        <Text disabled={disabled} variant="restaurantDetails_RestWaitlist_JoinWaitlistText">
          {children}
        </Text>
      )}
    </Pressable>
  );
  return trackedAs ? <TrackComp dataLinkInfo={trackedAs}>{button}</TrackComp> : button;
}
