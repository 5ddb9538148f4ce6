import { Text } from "vornix/ui/elements/text";

/** The heading of a section of the page with past orders. */
export const ReorderTitle = ({ children }: { children: string }) => (
  <Text
    accessibilityRole="header"
    color="mobileReorderScreenTitleColor"
    fontSize={16}
    pb={3}
    pt={6}
    variant="title"
  >
    {children}
  </Text>
);
