import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Switch } from "vornix/ui/form/switch";
import { MutedText } from "../muted-text";

interface SubscribeToggleProps {
  data: string;
  mutedText?: string;
  isChecked?: boolean;
  switchFunction: (isChecked: boolean) => void;
}

/** A text to which the guest agrees with a switch. */
export const SubscribeToggle = (props: SubscribeToggleProps) => {
  const { data, mutedText, isChecked = false, switchFunction } = props;
  return (
    <HStack alignItems="center" justifyContent="space-between" pt={4} space={4}>
      <VStack flex={1}>
        <Text aria-hidden color="role.body" fontSize={15} fontWeight={300} lineHeight={20}>
          {data}
        </Text>
        {mutedText && <MutedText aria-hidden data={mutedText} />}
      </VStack>
      <Switch
        accessibilityLabel={data}
        isChecked={isChecked}
        onChange={() => switchFunction(!isChecked)}
        onTrackColor="role.accent"
        size="sm"
      />
    </HStack>
  );
};
