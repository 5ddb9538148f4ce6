import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";

const placeholder = (text: string) => () => (
  <Box>
    <Text>{text}</Text>
  </Box>
);

// Their names are taken; no way leads to them yet.

export const Favourites = placeholder("Favourites screen");
export const Delivery = placeholder("Delivery screen");
export const EClub = placeholder("Eclub Screen");
export const GiftCards = placeholder("Gift Card Screen");
