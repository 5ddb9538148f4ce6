import type { BoxProps } from "vornix/ui/elements/create-box";
import { VStack } from "vornix/ui/elements/stack";

/** A box around one question or a few related ones. */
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
