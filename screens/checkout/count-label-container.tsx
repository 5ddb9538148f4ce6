import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface CountLabelContainerProps {
  count: string;
  label: string;
  focused: boolean;
  /** Shows a tick instead of the number. */
  isDone?: boolean;
  isSmall?: boolean;
}

/** The label of a step in a bar of steps. */
export const CountLabelContainer = (props: CountLabelContainerProps) => {
  const { count, label, focused, isDone, isSmall } = props;
  return (
    <HStack alignItems="center" space={isSmall ? 1 : 2}>
      <Box bg={focused ? "primary.100" : "topTabCountInactiveBg"} variant="countLabelContainer">
        {isDone ? (
          <BrandIcon alt="done" height={12} iconName="check-mark-white" width={12} />
        ) : (
          <Text color="white" fontSize={14} fontWeight={500} lineHeight={18}>
            {count}
          </Text>
        )}
      </Box>
      <Text
        color="checkoutTopTabTextColor"
        fontSize={isSmall ? 12 : 14}
        fontWeight={focused ? 400 : 300}
        variant="checkoutTopLabelText"
      >
        {label}
      </Text>
    </HStack>
  );
};
