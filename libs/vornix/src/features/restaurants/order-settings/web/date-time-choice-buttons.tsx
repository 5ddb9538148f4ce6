import { observer } from "mobx-react-lite";
import type { TimeModel } from "vornix/features/cart/times/time-model";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandBackdrop } from "vornix/widgets/brand/brand-backdrop";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { type AsapChoice, asapChoices } from "../asap-choices";

/** The choice between "ASAP" and "Scheduled". */
export const DateTimeChoiceButtons = observer(function DateTimeChoiceButtons({
  timeModel,
}: {
  timeModel: TimeModel;
}) {
  const choices = asapChoices(timeModel);
  if (!choices) return null;
  const [asap, scheduled] = choices;
  return (
    <HStack
      accessibilityRole="radiogroup"
      alignItems="center"
      borderBottomWidth={1}
      borderColor="background.400"
      overflow="hidden"
    >
      <BrandBackdrop fileName="confirm-pickup-texture-bg" resizeMode="repeat" />
      <Choice {...asap} />
      <Box bg="rgba(0, 0, 0, 0.12)" height="24px" width="1px" />
      <Choice {...scheduled} />
    </HStack>
  );
});

function Choice({ label, isChosen, onPress }: AsapChoice) {
  const color = isChosen ? "dateTimeChoiceButtonTextColor" : "separatorLineColor";
  return (
    <TrackComp dataLinkInfo={`date time choice buttons | ${label.toLowerCase()}`}>
      <Pressable
        accessibilityRole="radio"
        alignItems="center"
        aria-checked={isChosen}
        flex={1}
        justifyContent="center"
        minHeight="48px"
        onPress={onPress}
      >
        <Text color={color} fontWeight={500}>
          {label}
        </Text>
        {isChosen && (
          <Box bg={color} bottom={0} height="3px" left={0} position="absolute" right={0} />
        )}
      </Pressable>
    </TrackComp>
  );
}
