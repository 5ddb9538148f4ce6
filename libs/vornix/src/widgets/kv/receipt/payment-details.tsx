/*
 * Lists the payments of a check beside the words "Paid by", one row for each, with the method and
 * the amount in columns of 70% and 30%.
 */
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { KVText } from "../kv-text";

interface PaymentDetail {
  /** Such as "(1234) Visa". */
  method: string;
  /**
   * Shown as given, so it must arrive formatted.
   */
  amount: string;
}

export const PaymentDetails = ({
  paymentDetails,
}: {
  /**
   * If empty, only the words "Paid by" remain.
   */
  paymentDetails: readonly PaymentDetail[];
}) => (
  <HStack justifyContent="space-between">
    <KVText.TextLDark>Paid by</KVText.TextLDark>
    <Box flex={1}>
      {paymentDetails.map(({ method, amount }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two payments can be the same
        <HStack key={index}>
          <KVText.TextLDark textAlign="right" width="70%">
            {method}
          </KVText.TextLDark>
          <KVText.TextLDark textAlign="right" width="30%">
            {amount}
          </KVText.TextLDark>
        </HStack>
      ))}
    </Box>
  </HStack>
);
