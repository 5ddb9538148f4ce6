import { useState } from "react";
import { handle } from "vornix/foundation/handle";
import { Pressable } from "vornix/ui/elements/pressable";
import { Spinner } from "vornix/ui/elements/spinner";
import { Text } from "vornix/ui/elements/text";
import { useIsShown } from "vornix/widgets/hooks/use-is-shown";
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
  const { isBusy, run } = useOneRun(onPress);
  const button = (
    <Pressable
      _pressed={{ opacity: 0.8 }}
      accessibilityLabel={children}
      disabled={disabled}
      minHeight="48px"
      onPress={run}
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

/** Runs an action of a button, and tells whether it still runs. */
export function useOneRun(action: () => unknown) {
  const [isBusy, setIsBusy] = useState(false);
  const isShown = useIsShown();
  async function run() {
    if (isBusy) return;
    setIsBusy(true);
    await handle(Promise.resolve(action()));
    if (isShown.current) setIsBusy(false);
  }
  return { isBusy, run: () => void run() };
}
