import type { ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";

interface PlaceholderHeaderProps {
  title: string;
  left?: ReactNode;
  right: ReactNode;
}

/** The header of a loading screen. */
export const PlaceholderHeader = ({ title, left, right }: PlaceholderHeaderProps) => (
  <HStack alignItems="center" bg="role.card" justifyContent="space-between" px={4} py={3}>
    <Box width={7}>{left}</Box>
    <Text color="role.heading" flex={1} fontSize={18} textAlign="center">
      {title}
    </Text>
    <Box alignItems="flex-end" width={7}>
      {right}
    </Box>
  </HStack>
);
