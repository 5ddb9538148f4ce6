import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import type { VariantName } from "vornix/ui/style/style-types";

interface SectionHeadingProps {
  variant: VariantName;
  children: string;
}

/** The heading of a part of the form, between two thin lines. */
export const SectionHeading = ({ variant, children }: SectionHeadingProps) => (
  <Box borderBottomWidth={1} borderColor="reservationBorderColor" borderTopWidth={1} px={4} py={3}>
    <Text role="heading" variant={variant}>
      {children}
    </Text>
  </Box>
);
