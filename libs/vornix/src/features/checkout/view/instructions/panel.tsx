import type { BoxProps } from "vornix/ui/elements/create-box";
import { VStack } from "vornix/ui/elements/stack";

/** Holds what belongs to one question, or to a few that go together. */
export const Panel = (props: BoxProps) => (
  <VStack
    bg="role.panel"
    px={4}
    py={4}
    radiusValue={8}
    space={4}
    variant="borderRadiusValue"
    {...props}
  />
);
