/*
 * Lays out a text and a small switch at opposite ends of a row. The caller holds the state, and
 * the text doubles as the switch's accessibility label.
 */
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Switch } from "vornix/ui/form/switch";

interface SwitchLineProps {
  text: string;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
}

export const SwitchLine = ({ text, isOn, onChange }: SwitchLineProps) => (
  <HStack alignItems="center" justifyContent="space-between" minH="44px" space={3}>
    <Text flexShrink={1} variant="pd_request_eventDetails_splRequestTitle">
      {text}
    </Text>
    <Switch accessibilityLabel={text} isChecked={isOn} onChange={onChange} size="sm" />
  </HStack>
);
