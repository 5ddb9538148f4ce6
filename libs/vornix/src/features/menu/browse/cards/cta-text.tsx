import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";

/** The text that replaces the button of a dish's card. */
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
