import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { Spinner } from "vornix/ui/elements/spinner";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

interface TwoCTAsProps {
  confirmText: string;
  onCancel?: () => void;
  onConfirm?: () => void;
  isDisabled?: boolean;
  /** True while the confirmed action is running. */
  isBusy?: boolean;
  /** The buttons' names for analytics. */
  cancelTrackedAs?: string;
  confirmTrackedAs?: string;
}

const equal = { flex: 1, minHeight: "48px", px: { lg: 2 }, py: 0 } as const;

/** The buttons to cancel or confirm a form of the waitlist. */
export function TwoCTAs(props: TwoCTAsProps) {
  const { confirmText, onCancel, onConfirm, isDisabled, isBusy } = props;
  const { cancelTrackedAs, confirmTrackedAs } = props;
  const isOff = isDisabled && !isBusy;
  const cancel = (
    <Pressable
      _pressed={{ opacity: 0.6 }}
      onPress={onCancel}
      role="button"
      variant="joinWaitlist_CTA_Cancel_Button"
      {...equal}
    >
      <Text variant="joinWaitlist_CTA_Cancel_Button_Text">
        {t("text.joinwaitlist.cta.cancel", "CANCEL")}
      </Text>
    </Pressable>
  );
  const confirm = (
    <Pressable
      _pressed={{ opacity: 0.8 }}
      accessibilityLabel={confirmText}
      aria-busy={isBusy}
      disabled={isOff}
      onPress={isBusy ? undefined : onConfirm}
      role="button"
      variant="joinWaitlist_CTA_JW_Button"
      {...equal}
    >
      {isBusy ? (
        <Spinner color="white" size="sm" />
      ) : (
        <Text disabled={isOff} variant="joinWaitlist_CTA_JW_Button_Text">
          {confirmText}
        </Text>
      )}
    </Pressable>
  );
  return (
    <HStack px={4} space={3}>
      {cancelTrackedAs ? <TrackComp dataLinkInfo={cancelTrackedAs}>{cancel}</TrackComp> : cancel}
      {confirmTrackedAs ? (
        <TrackComp dataLinkInfo={confirmTrackedAs}>{confirm}</TrackComp>
      ) : (
        confirm
      )}
    </HStack>
  );
}
