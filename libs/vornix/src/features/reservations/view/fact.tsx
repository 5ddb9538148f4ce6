import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";

interface FactProps {
  label: string;
  value: string;
}

/** A detail of a reservation, below its label. */
export const Fact = ({ label, value }: FactProps) => (
  <VStack flex={1}>
    <Text variant="reservationInfoKey">{label}</Text>
    <Text variant="reservationInfoValue">{value}</Text>
  </VStack>
);
