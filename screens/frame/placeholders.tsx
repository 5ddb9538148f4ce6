import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";

const placeholder = (text: string) => () => (
  <Box>
    <Text>{text}</Text>
  </Box>
);

// These screens have names, but nothing opens them yet.

export const Favourites = placeholder("Favourites screen");
export const Delivery = placeholder("Delivery screen");
export const EClub = placeholder("Eclub Screen");
export const GiftCards = placeholder("Gift Card Screen");
