import { Text } from "vornix/ui/elements/text";

/** In place of the rows of an empty list. */
export const Nothing = ({ text }: { text: string }) => (
  <Text color="role.muted" fontSize={16} px={8} py={16} textAlign="center">
    {text}
  </Text>
);
