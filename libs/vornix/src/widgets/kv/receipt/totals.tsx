/*
 * Lays out the amounts at the foot of a receipt. `AmountRow` draws a label and a value, both
 * aligned to the right, and the other components choose its letters and its gap. The amounts are
 * shown as given: nothing is added up here.
 */
import { HStack, VStack } from "vornix/ui/elements/stack";
import type { SpacingTokenKeys } from "../design-token";
import { KVSpacer } from "../kv-spacer";
import { KVText } from "../kv-text";

interface AmountProps {
  label: string;
  value: string;
}

interface AmountRowProps extends AmountProps {
  /**
   * The text component for both label and value, so that the two match in size.
   */
  Words?: typeof KVText.Heading3;
  gap: SpacingTokenKeys;
}

/**
 * The label takes up the free width and the value has a minimum width, so short amounts line up
 * below each other.
 */
const AmountRow = ({ label, value, Words = KVText.TextLDark, gap }: AmountRowProps) => (
  <HStack>
    <Words flex={1} textAlign="right">
      {label}
    </Words>
    <KVSpacer orientation="vertical" size={gap} />
    <Words minW="72px" textAlign="right">
      {value}
    </Words>
  </HStack>
);

/** An amount with its label, in large letters. */
export const AmountDetail = (props: AmountProps) => (
  <AmountRow {...props} Words={KVText.Heading3} gap="lg" />
);

interface BillingTotalProps {
  subtotal: string;
  salesTax: string;
  total: string;
  /** Optional amounts are left out if they are empty. */
  gratuity?: string;
  deliveryFee?: string;
  /**
   * Needs its own minus sign, as in "-2.00", because none is added.
   */
  discount?: string;
}

export const BillingTotal = (props: BillingTotalProps) => (
  <VStack>
    <Amount label="Subtotal" value={props.subtotal} />
    <Amount label="Sales Tax" value={props.salesTax} />
    {props.deliveryFee ? <Amount label="Delivery Fee" value={props.deliveryFee} /> : null}
    {props.discount ? <Amount label="Discount" value={props.discount} /> : null}
    {props.gratuity ? <Amount label="Gratuity" value={props.gratuity} /> : null}
    <AmountRow Words={KVText.Heading3} gap="4xl" label="Total" value={props.total} />
  </VStack>
);

/**
 * Adds the small gap below a row. `BillingTotal` can use this constant above its definition
 * because it runs only when rendered, after the module has loaded.
 */
const Amount = (props: AmountProps) => (
  <>
    <AmountRow {...props} gap="4xl" />
    <KVSpacer size="2xs" />
  </>
);
