import { Pressable } from "vornix/ui/elements/pressable";
import { Spinner } from "vornix/ui/elements/spinner";
import { Text } from "vornix/ui/elements/text";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

interface VisitButtonProps {
  children: string;
  onPress: () => unknown;
  disabled?: boolean;
  /** Names the button for the analytics reports. */
  trackedAs?: string;
}

/** Leads to the line or to a table. While it is on the way there, further presses do nothing. */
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
