import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";

/** A section's heading on a coloured band. */
export const SectionBand = ({ title }: { title: string }) => (
  <Box bg="primary.100" px={4} py={2.5}>
    <Text
      color="white"
      variant="title"
      fontSize={18}
      lineHeight={6}
      role="heading"
      textTransform="uppercase"
    >
      {title}
    </Text>
  </Box>
);
