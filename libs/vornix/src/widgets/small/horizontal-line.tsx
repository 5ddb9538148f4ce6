import { Box, type BoxProps } from "vornix/ui/elements/box";

const isSet = ([, value]: [string, unknown]) => value !== undefined && value !== "";

/** A thin rule. What the caller sets goes before its own looks, under any name (`w`, `maxW`). */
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
