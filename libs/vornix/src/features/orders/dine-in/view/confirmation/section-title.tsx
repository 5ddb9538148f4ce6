import { Text } from "vornix/ui/elements/text";

export const SectionTitle = ({ title }: { title: string }) => (
  <Text
    color="role.heading"
    fontFamily="headingSecondary"
    fontSize={20}
    lineHeight={6}
    role="heading"
  >
    {title}
  </Text>
);
