import { observer } from "mobx-react-lite";
import { Button } from "vornix/ui/elements/button";
import { Spinner } from "vornix/ui/elements/spinner";
import { HStack } from "vornix/ui/elements/stack";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { atWindowEdge } from "vornix/widgets/layout/at-window-edge";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { useDelivery } from "./use-delivery";

interface DeliveryActionButtonsProps {
  onContinueBtnPress: () => void;
  /** The guest would rather fetch the order. */
  onCancelBtnPress?: () => void;
  /** The way on is being looked for. */
  isLoading: boolean;
  /** The order is becoming a pickup. */
  isOrderPickupLoading: boolean;
  isContinueButtonEnabled?: boolean;
  /** Shows the way back to a pickup where the page wouldn't by itself. */
  showPickupButtonForApp?: boolean;
  /** The names of the two buttons for analytics. */
  dataLinkLabels: { continueLabel: string; pickupLabel: string };
}

const upperCase = { textTransform: "uppercase" } as const;

/** The two ways out of a delivery's page. On a phone they stay at its foot. */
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
    // A page of the site scrolls as a whole; the keyboard of a phone would push them over the list.
    _web: deliveryModel.isAddressSearchActive ? {} : atWindowEdge,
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
