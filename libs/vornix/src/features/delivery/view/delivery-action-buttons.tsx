import { observer } from "mobx-react-lite";
import { Button } from "vornix/ui/elements/button";
import { Spinner } from "vornix/ui/elements/spinner";
import { HStack } from "vornix/ui/elements/stack";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { stickyAtBottom } from "vornix/widgets/layout/window-position";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { useDelivery } from "./use-delivery";

interface DeliveryActionButtonsProps {
  onContinueBtnPress: () => void;
  /** Called when the guest presses the pickup button. */
  onCancelBtnPress?: () => void;
  /** Shows a spinner on the continue button. */
  isLoading: boolean;
  /** Shows a spinner on the pickup button. */
  isOrderPickupLoading: boolean;
  isContinueButtonEnabled?: boolean;
  /** Shows the pickup button even if `deliveryModel.showPickupBtn` is false. */
  showPickupButtonForApp?: boolean;
  /** The names of the two buttons for analytics. */
  dataLinkLabels: { continueLabel: string; pickupLabel: string };
}

const upperCase = { textTransform: "uppercase" } as const;

/** The buttons to continue and to switch to pickup. */
export const DeliveryActionButtons = observer(function DeliveryActionButtons(
  props: DeliveryActionButtonsProps,
) {
  const { isLoading, isOrderPickupLoading, isContinueButtonEnabled = true } = props;
  const { continueLabel, pickupLabel } = props.dataLinkLabels;
  const { deliveryModel, isTogo } = useDelivery();
  const { bottom } = useInsets();
  const hasPickup = deliveryModel.showPickupBtn || props.showPickupButtonForApp;
  const pickup = isTogo ? "Pickup Instead" : "Order Pickup Instead";
  const atFoot = {
    // On the site, a phone's keyboard would push sticky buttons over the list of suggestions.
    _web: deliveryModel.isAddressSearchActive ? {} : stickyAtBottom,
    bg: "backgroundWhite",
    borderColor: "deliveryBorderColor",
    borderTopWidth: 1,
    pb: bottom ? `${bottom}px` : 4,
    pt: 3,
    px: 4,
  } as const;

  return (
    <HStack space={3} width="100%" {...(useIsNarrow() ? atFoot : { pt: 4 })}>
      {hasPickup && (
        <TrackComp dataLinkInfo={pickupLabel}>
          <Button
            _text={upperCase}
            accessibilityLabel={pickup}
            flex={1}
            onPress={() => props.onCancelBtnPress?.()}
            variant="deliveryInsteadBtn"
          >
            {isOrderPickupLoading ? <Spinner color="secondary.300" size="sm" /> : pickup}
          </Button>
        </TrackComp>
      )}
      <TrackComp dataLinkInfo={continueLabel}>
        <Button
          _text={upperCase}
          accessibilityLabel="Continue"
          flex={1}
          isDisabled={!isContinueButtonEnabled}
          onPress={() => {
            if (!isLoading && !isOrderPickupLoading) props.onContinueBtnPress();
          }}
          variant="deliveryContinueBtn"
        >
          {isLoading ? <Spinner color="white" size="sm" /> : "Continue"}
        </Button>
      </TrackComp>
    </HStack>
  );
});
