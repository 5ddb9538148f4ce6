import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Switch } from "vornix/ui/form/switch";
import { question } from "./text-styles";

interface QuestionSwitchProps {
  text: string;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
}

export const QuestionSwitch = ({ text, isOn, onChange }: QuestionSwitchProps) => (
  <HStack alignItems="center" justifyContent="space-between" minH="44px" space={3}>
    <Text aria-hidden {...question}>
      {text}
    </Text>
    <Switch
      accessibilityLabel={text}
      isChecked={isOn}
      onChange={onChange}
      onTrackColor="checkoutRadioBtnColor"
      size="sm"
    />
  </HStack>
);
