import { Box, type BoxProps } from "vornix/ui/elements/box";

const isSet = ([, value]: [string, unknown]) => value !== undefined && value !== "";

/** A thin line. Props that are undefined or empty keep their default. */
export const HorizontalLine = (props: BoxProps) => (
  <Box
    bg="gray.300"
    h="1px"
    maxWidth="214px"
    mx={3}
    width={{ base: "24px", md: "214px" }}
    {...Object.fromEntries(Object.entries(props).filter(isSet))}
  />
);
