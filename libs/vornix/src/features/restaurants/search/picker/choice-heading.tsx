import { Text } from "vornix/ui/elements/text";

/** The heading of a state in the restaurant picker. */
export const ChoiceHeading = ({ state }: { state: string }) => (
  <Text
    mb={1}
    pt={{ base: 0, md: 4 }}
    px={6}
    role="heading"
    variant="reservationFilterStateHeading"
  >
    {state}
  </Text>
);
