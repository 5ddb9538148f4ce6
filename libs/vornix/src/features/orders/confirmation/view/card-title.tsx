import { Text, type TextProps } from "vornix/ui/elements/text";

/** Heads a card. Whatever else the slots of these titles say, they are all of one size and colour. */
export const CardTitle = (props: TextProps) => (
  <Text
    color="role.heading"
    fontSize={{ base: 18, lg: 20 }}
    fontWeight={500}
    lineHeight={6}
    mb={0}
    role="heading"
    {...props}
  />
);
