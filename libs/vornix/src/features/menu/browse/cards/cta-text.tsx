import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";

/** The text that replaces the add button and says why the dish can't be added. */
export const CTAText = ({ text }: { text: string }) => (
  <Center alignItems="flex-end" height={{ base: 9, md: 10 }}>
    <Text
      color="menuDetailsMobileHeaderText"
      noOfLines={2}
      textAlign="right"
      textTransform="uppercase"
      variant="menuListTextCTA"
    >
      {text}
    </Text>
  </Center>
);
