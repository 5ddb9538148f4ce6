import { Text, type TextProps } from "vornix/ui/elements/text";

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
