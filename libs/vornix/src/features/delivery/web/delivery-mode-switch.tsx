/*
 * Renders a two-part radio group for the delivery mode, which is kept in the delivery model.
 * Choosing ASAP also moves the shown day to the restaurant's present day and fetches its times,
 * while choosing LATER just changes the mode. The page decides whether ASAP is possible and passes
 * that in. Both parts are tracked under the page's name.
 */
import { observer } from "mobx-react-lite";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { DeliveryModeType } from "../delivery-model";
import { useDelivery } from "../view/use-delivery";

interface DeliveryModeSwitchProps {
  /**
   * When false, the ASAP part can't be pressed; LATER stays available.
   */
  isAsapAvailable: boolean;
  /** The page's name for analytics. */
  flow: string;
}

/** Switches between delivery as soon as possible and delivery at a later time. */
export const DeliveryModeSwitch = observer(function DeliveryModeSwitch(
  props: DeliveryModeSwitchProps,
) {
  const { isAsapAvailable, flow } = props;
  const delivery = useDelivery();
  const { deliveryModel, timeModel } = delivery;
  // There are two looks but possibly more states: a mode other than ASAP, even an unset one, shows
  // LATER as chosen.
  const isAsap = deliveryModel.deliveryMode === DeliveryModeType.ASAP;
  const chooseAsap = () => {
    // The time is read once, so that the day shown and the times fetched belong to the same
    // moment, even around midnight.
    const now = deliveryModel.restaurantNow;
    deliveryModel.deliveryMode = DeliveryModeType.ASAP;
    timeModel.choice.showDay(now);
    // The mode and the day are already set when the fetch starts, so the switch responds without
    // waiting for it.
    inBackground(delivery.fetchTimes(false, null, now));
  };
  // The day and the slots aren't touched here, so the guest goes on from the day shown last.
  const chooseLater = () => {
    deliveryModel.deliveryMode = DeliveryModeType.LATER;
  };
  return (
    <HStack
      accessibilityRole="radiogroup"
      alignSelf="flex-start"
      borderColor="primary.100"
      borderWidth={1}
      rounded="full"
    >
      <TrackComp dataLinkInfo={`${flow}|asap cta`}>
        <Mode isChosen={isAsap} isDisabled={!isAsapAvailable} label="ASAP" onPress={chooseAsap} />
      </TrackComp>
      <TrackComp dataLinkInfo={`${flow}|later cta`}>
        <Mode isChosen={!isAsap} label="LATER" onPress={chooseLater} />
      </TrackComp>
    </HStack>
  );
});

interface ModeProps {
  label: string;
  isChosen: boolean;
  isDisabled?: boolean;
  onPress: () => void;
}

/**
 * `isChosen` and `isDisabled` are independent: if ASAP is the mode but not available, it is drawn
 * as chosen at half opacity and ignores presses.
 */
const Mode = ({ label, isChosen, isDisabled = false, onPress }: ModeProps) => (
  <Pressable
    accessibilityRole="radio"
    alignItems="center"
    aria-checked={isChosen}
    bg={isChosen ? "primary.100" : "transparent"}
    disabled={isDisabled}
    justifyContent="center"
    minHeight="44px"
    onPress={onPress}
    opacity={isDisabled ? 0.5 : 1}
    rounded="full"
    width="120px"
  >
    <Text color={isChosen ? "white" : "gray.800"}>{label}</Text>
  </Pressable>
);
