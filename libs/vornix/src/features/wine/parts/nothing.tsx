import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";

/** The text of an empty list. */
export const Nothing = ({ text }: { text: string }) => (
  <Center px={8} py={16}>
    <Text color="role.muted" fontSize={16} textAlign="center">
      {text}
    </Text>
  </Center>
);
