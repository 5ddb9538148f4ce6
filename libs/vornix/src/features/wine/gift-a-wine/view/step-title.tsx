import { Text } from "vornix/ui/elements/text";

export const StepTitle = ({ text }: { text: string }) => (
  <Text
    color="role.heading"
    fontSize={18}
    fontWeight={700}
    px={4}
    py={4}
    role="heading"
    variant="title"
  >
    {text}
  </Text>
);
