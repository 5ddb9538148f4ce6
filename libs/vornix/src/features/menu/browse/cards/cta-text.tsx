import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";

/** Says in place of the add button why there is none. It breaks where small icons stand beside it. */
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
