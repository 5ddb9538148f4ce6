import { Button } from "vornix/ui/elements/button";
import type { PressableProps } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";

interface TwoButtonsProps {
  cancelText: string;
  confirmText: string;
  onCancel?: () => void;
  onConfirm?: () => void;
}

export const FilledButton = (props: PressableProps) => (
  <Button
    _text={{ color: "errorModalOKButtonTextColor" }}
    bg="secondary.300"
    flex={1}
    px={1}
    {...props}
  />
);

export const TwoButtons = (props: TwoButtonsProps) => (
  <HStack space={3} width="100%">
    <Button
      _text={{ color: "secondary.300" }}
      bg="white"
      borderColor="secondary.300"
      flex={1}
      onPress={() => props.onCancel?.()}
      px={1}
      variant="outline"
    >
      {props.cancelText}
    </Button>
    <FilledButton onPress={() => props.onConfirm?.()}>{props.confirmText}</FilledButton>
  </HStack>
);
