import { Divider } from "vornix/ui/elements/divider";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import type { SelectOption } from "../choice-props";

interface TemperatureSliderLabelProps {
  id: string;
  label?: string;
  isSelected: boolean;
  onPress: SelectOption;
  /** The distance from the slider's bottom to the middle of the label. */
  middle: number;
  height: number;
}

/** The label of a temperature on the slider. Pressing it selects the temperature. */
export function TemperatureSliderLabel(props: TemperatureSliderLabelProps) {
  const { id, label, isSelected, onPress, middle, height } = props;
  return (
    <Pressable
      alignItems="center"
      aria-checked={isSelected}
      bottom={`${middle - height / 2}px`}
      direction="row"
      height={`${height}px`}
      left="36px"
      onPress={() => onPress(id, true)}
      position="absolute"
      role="radio"
    >
      <Divider bg="#000000" mr="15px" opacity={0.2} width="4px" />
      <Text
        color="menuDetailTemparatureSliderLabelColor"
        fontSize={14}
        fontWeight={isSelected ? 500 : 300}
      >
        {label}
      </Text>
    </Pressable>
  );
}
