import { Divider } from "vornix/ui/elements/divider";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";

interface EstimatedTotalProps {
  /** The price, already formatted. */
  amount?: string;
  /** Says what the total doesn't include. */
  note: string;
}

const large = { color: "role.heading", fontSize: 18, fontWeight: 500 } as const;

export const EstimatedTotal = ({ amount, note }: EstimatedTotalProps) => (
  <>
    <Divider bg="themeSectionSeparator" />
    <HStack justifyContent="space-between" space={3}>
      <VStack flexShrink={1}>
        <Text {...large}>Estimated Total</Text>
        <Text color="role.muted" fontSize={12}>
          {note}
        </Text>
      </VStack>
      <Text {...large}>{amount}</Text>
    </HStack>
  </>
);
