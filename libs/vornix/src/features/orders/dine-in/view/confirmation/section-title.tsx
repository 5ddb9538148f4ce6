import { Text } from "vornix/ui/elements/text";

export const SectionTitle = ({ title }: { title: string }) => (
  <Text color="role.heading" variant="title" fontSize={20} lineHeight={6} role="heading">
    {title}
  </Text>
);
