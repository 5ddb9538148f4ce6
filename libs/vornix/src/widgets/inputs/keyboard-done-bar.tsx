import { Keyboard } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { InputAccessoryViewWrapper } from "./input-accessory-view-wrapper";

interface KeyboardDoneBarProps {
  /** Pass the same ID to the field: `<Input inputAccessoryViewID={id} />`. */
  id: string;
  onDone?: () => void;
}

/**
 * A bar with a Done button above an iPhone's keyboard. Number pads and the keyboards of fields with
 * several lines have no key that closes them.
 */
export function KeyboardDoneBar({ id, onDone }: KeyboardDoneBarProps) {
  const leave = () => {
    Keyboard.dismiss();
    onDone?.();
  };
  return (
    <InputAccessoryViewWrapper nativeID={id}>
      <Box alignItems="flex-end">
        <Pressable justifyContent="center" minHeight="44px" onPress={leave} px={4}>
          <Text color="secondary.300" fontWeight={600}>
            Done
          </Text>
        </Pressable>
      </Box>
    </InputAccessoryViewWrapper>
  );
}
