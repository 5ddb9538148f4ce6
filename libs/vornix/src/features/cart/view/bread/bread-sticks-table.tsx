import { ScrollView } from "react-native";
import type { BreadSticksModel } from "vornix/features/cart/items/bread-sticks-model";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BreadSticksUpsellLink } from "./bread-sticks-upsell";
import type { UpsellPlace } from "./upsell-place";

interface BreadSticksTableProps {
  breadStickItems: BreadSticksModel["breadStickItems"];
  /** The brand's name for its bread, such as "breadsticks". */
  productType: string;
}

export const BreadSticksTable = ({ breadStickItems, productType }: BreadSticksTableProps) => (
  <Box px={4}>
    <BreadSticksTableItem isTableHeader menuItem="Menu Item" product={productType} quantity="Qty" />
    <Divider bg="themeSectionSeparator" />
    <ScrollView nestedScrollEnabled style={{ maxHeight: 120 }}>
      {breadStickItems.map(({ displayName, quantity, breadCount }, index) => (
        <BreadSticksTableItem
          key={`${displayName} ${String(index)}`}
          menuItem={displayName}
          product={breadCount}
          quantity={quantity}
        />
      ))}
    </ScrollView>
  </Box>
);

interface BreadSticksTableItemProps {
  isTableHeader?: boolean;
  menuItem?: string;
  quantity: string | number;
  product: string | number;
}

export function BreadSticksTableItem(props: BreadSticksTableItemProps) {
  const { isTableHeader, menuItem, quantity, product } = props;
  const variant = isTableHeader ? "breadSticksTableHeader" : "breadSticksTableContent";
  return (
    <HStack accessible py={2} space={2}>
      <Text flex={2} variant={variant}>
        {menuItem}
      </Text>
      <Text flex={1} textAlign="center" variant={variant}>
        {quantity}
      </Text>
      <Text flex={1} textAlign="center" textTransform="capitalize" variant={variant}>
        {product}
      </Text>
    </HStack>
  );
}

interface BreadSticksTableFooterProps extends UpsellPlace {
  totalBreadCount: number;
  productType: string;
}

export function BreadSticksTableFooter(props: BreadSticksTableFooterProps) {
  const { totalBreadCount, productType, showUpsellLink, ...place } = props;
  return (
    <Box borderColor="themeSectionSeparator" borderTopWidth={1} px={4} py={2}>
      <BreadSticksTotalCount productType={productType} totalBreadCount={totalBreadCount} />
      {showUpsellLink && (
        <BreadSticksUpsellLink
          linkText={t("text.breadCountUpsellTextForNonZeroCount", `Want more ${productType}?`)}
          {...place}
        />
      )}
    </Box>
  );
}

export const BreadSticksTotalCount = ({
  totalBreadCount,
  productType,
}: Pick<BreadSticksTableFooterProps, "totalBreadCount" | "productType">) => (
  <HStack accessible space={2}>
    <Text flex={3} variant="breadSticksTotalText">{`Total ${productType}`}</Text>
    <Text flex={1} textAlign="center" variant="breadSticksTotalText">
      {totalBreadCount}
    </Text>
  </HStack>
);
