import type { BoxProps } from "vornix/ui/elements/box";
import { View } from "vornix/ui/elements/view";

/** The frame of the confirmation's cards. */
export const CardLayout = (props: BoxProps) => (
  <View mx={5} my={2} shadow={1} {...props} bg="podBackground" variant="confirmationCardLayout" />
);
