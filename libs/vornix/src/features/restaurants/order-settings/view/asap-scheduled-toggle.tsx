import { observer } from "mobx-react-lite";
import type { TimeModel } from "vornix/features/cart/times/time-model";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";

export const isAsapOffered = ({ isAsapEnabled, isAsapCutOffReached }: TimeModel) =>
  isAsapEnabled && !isAsapCutOffReached;

/** Also as long as the guest hasn't said anything else. */
export const isAsapChosen = (timeModel: TimeModel) =>
  isAsapOffered(timeModel) && timeModel.isAsapOptionSelected !== false;

/** As soon as possible, or at a time of the guest's choice. */
export const AsapScheduledToggle = observer(function AsapScheduledToggle() {
  const { timeModel } = useMenuList();
  if (!isAsapOffered(timeModel)) return null;
  const isAsap = isAsapChosen(timeModel);
  const choose = (isWanted: boolean) => () => {
    timeModel.isAsapOptionSelected = isWanted;
  };
  return (
    <HStack
      accessibilityRole="radiogroup"
      borderColor="orderSettingsActionSheetAsapScheduledColor"
      borderWidth={1}
      overflow="hidden"
      radiusValue={6}
      variant="borderRadiusValue"
    >
      <Half isChosen={isAsap} label="ASAP" onPress={choose(true)} />
      <Half isChosen={!isAsap} label="Scheduled" onPress={choose(false)} />
    </HStack>
  );
});

interface HalfProps {
  label: string;
  isChosen: boolean;
  onPress: () => void;
}

const Half = ({ label, isChosen, onPress }: HalfProps) => {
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
