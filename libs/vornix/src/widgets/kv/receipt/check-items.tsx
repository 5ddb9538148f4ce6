/*
 * Lists the dishes of a check, each followed by its extras. `CheckItems` sets the order and the
 * gaps, and `Line` draws dishes and extras alike in columns for quantity, name and price.
 */
import { Fragment } from "react";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { DesignToken } from "../design-token";
import { KVSpacer } from "../kv-spacer";
import { KVText } from "../kv-text";

/** A line of a check. Its price is a plain number, such as "8.50". */
interface CheckLine {
  name: string;
  /**
   * Shown as given if it is above 0 as a number. "0.00" leaves the column empty.
   */
  price: string;
  quantity: string;
}

export interface CheckItem extends CheckLine {
  subItems?: readonly CheckLine[];
}

export const CheckItems = ({ checkItems }: { checkItems: readonly CheckItem[] }) =>
  checkItems.map((item, index) => {
    const { subItems = [] } = item;
    // The last dish has no gap after its own line. The gap after a dish's extras doesn't depend on
    // this.
    const isLast = index === checkItems.length - 1;
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: the same dish can be listed twice
      <Fragment key={index}>
        <Line {...item} />
        {!isLast && <KVSpacer size="2xs" />}
        {subItems.map((subItem, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the same extra can be listed twice
          <Line key={place} {...subItem} isSubItem />
        ))}
        {subItems.length > 0 && <KVSpacer size="2xs" />}
      </Fragment>
    );
  });

function Line({ name, price, quantity, isSubItem }: CheckLine & { isSubItem?: boolean }) {
  // A dish shows its quantity even if it is "1", an extra only from "2" up. Otherwise the box
  // stays but is empty, so the names keep their place.
  const isCounted = !isSubItem || Number(quantity) > 1;
  return (
    <HStack justifyContent="space-between">
      <HStack space={DesignToken.padding.xs} width="80%">
        <Box ml={isSubItem ? "11%" : 0} width="3%">
          <KVText.TextLDark>{isCounted ? quantity : ""}</KVText.TextLDark>
        </Box>
        <KVText.TextLDark flexShrink={1}>{name}</KVText.TextLDark>
      </HStack>
      <Box alignItems="flex-end" width="20%">
        {Number(price) > 0 && <KVText.TextLDark>{price}</KVText.TextLDark>}
      </Box>
    </HStack>
  );
}
