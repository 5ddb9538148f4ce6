import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";

interface CountLabelContainerProps {
  count: string;
  label: string;
  focused: boolean;
}

/** One step of the checkout, in the bar above it. */
export const CountLabelContainer = ({ count, label, focused }: CountLabelContainerProps) => (
  <HStack alignItems="center" space={2}>
    <Box bg={focused ? "primary.100" : "topTabCountInactiveBg"} variant="countLabelContainer">
      <Text color="white" fontSize={14} fontWeight={500} lineHeight={18}>
        {count}
      </Text>
    </Box>
    <Text
      color="checkoutTopTabTextColor"
      fontSize={14}
      fontWeight={focused ? 400 : 300}
      variant="checkoutTopLabelText"
    >
      {label}
    </Text>
  </HStack>
);
