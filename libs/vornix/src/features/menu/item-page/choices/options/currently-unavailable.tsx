import { Text, type TextProps } from "vornix/ui/elements/text";

/** The label of an option that the restaurant has run out of. */
export const CurrentlyUnavailable = (props: TextProps) => (
  <Text
    color="primary.100"
    fontSize={8}
    fontWeight={500}
    maxWidth="116px"
    textTransform="uppercase"
    {...props}
  >
    Currently Unavailable
  </Text>
);
