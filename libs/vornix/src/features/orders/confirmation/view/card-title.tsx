import { Text, type TextProps } from "vornix/ui/elements/text";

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
