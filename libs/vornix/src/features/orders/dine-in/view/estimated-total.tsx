import { Divider } from "vornix/ui/elements/divider";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";

interface EstimatedTotalProps {
  /** As the brand writes it. */
  amount?: string;
  /** What is not in it. */
  note: string;
}

const large = { color: "role.heading", fontSize: 18, fontWeight: 500 } as const;

/** What the guest is going to pay at the restaurant. */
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
