import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";

interface AuthFooterTextProps {
  passiveText: string;
  activeText: string;
  onPress: () => void;
}

/** A question followed by a link, such as "New user? Create account". */
export const AuthFooterText = ({ passiveText, activeText, onPress }: AuthFooterTextProps) => (
  <HStack alignItems="center" flexWrap="wrap" justifyContent="center">
    <Text
      accessible={false}
      aria-hidden
      color="mobileAuthFooterPassiveText"
      fontSize={16}
      textAlign="center"
    >
      {`${passiveText} `}
    </Text>
    <Pressable accessibilityLabel={activeText} accessible my={-3} onPress={onPress} py={3}>
      <Text color="mobileAuthFooterActiveText" fontSize={16} fontWeight={500} textAlign="center">
        {activeText}
      </Text>
    </Pressable>
  </HStack>
);
