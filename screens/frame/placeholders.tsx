import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";

const placeholder = (text: string) => () => (
  <Box>
    <Text>{text}</Text>
  </Box>
);

// Nothing opens these screens yet.

export const Favourites = placeholder("Favourites screen");
export const Delivery = placeholder("Delivery screen");
export const EClub = placeholder("Eclub Screen");
export const GiftCards = placeholder("Gift Card Screen");
