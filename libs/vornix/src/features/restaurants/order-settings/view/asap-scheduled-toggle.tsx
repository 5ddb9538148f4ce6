import { observer } from "mobx-react-lite";
import type { TimeModel } from "vornix/features/cart/times/time-model";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { type AsapChoice, asapChoices } from "../asap-choices";

/** The choice between "ASAP" and "Scheduled". */
export const AsapScheduledToggle = observer(function AsapScheduledToggle({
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
      borderColor="orderSettingsActionSheetAsapScheduledColor"
      borderWidth={1}
      overflow="hidden"
      radiusValue={6}
      variant="borderRadiusValue"
    >
      <Half {...asap} />
      <Half {...scheduled} />
    </HStack>
  );
});

const Half = ({ label, isChosen, onPress }: AsapChoice) => {
  const [ground, ink] = isChosen
    ? (["orderSettingsActionSheetAsapScheduledColor", "white"] as const)
    : ([
        "orderSettingsActionSheetBackgroundColor",
        "orderSettingsActionSheetAsapScheduledColor",
      ] as const);
  return (
    <Pressable
      accessibilityRole="radio"
      alignItems="center"
      aria-checked={isChosen}
      bg={ground}
      flex={1}
      justifyContent="center"
      minHeight="44px"
      onPress={onPress}
    >
      <Text color={ink} fontWeight={500}>
        {label}
      </Text>
    </Pressable>
  );
};
