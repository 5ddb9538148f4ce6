import type { BoxProps } from "vornix/ui/elements/box";
import { View } from "vornix/ui/elements/view";

/** The frame of the cards that confirm an order. Its ground and corners are the brand's. */
export const CardLayout = (props: BoxProps) => (
  <View mx={5} my={2} shadow={1} {...props} bg="podBackground" variant="confirmationCardLayout" />
);
