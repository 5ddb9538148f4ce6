import type { SkuView } from "vornix/features/menu/item/views";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { Stack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

type SkuSelectorItemProps = Omit<SkuView, "id" | "price"> & { onPress: () => void };

/** A size in the selector. If it can't be ordered, it is disabled and says why. */
export function SkuSelectorItem(props: SkuSelectorItemProps) {
  const { name, displayPrice, isSelected, isUnavailable, isBeverageItem, onPress } = props;
  const isBlocked = isUnavailable || isBeverageItem;
  const flags = { isUnavailable, isBeverageItem } as object;
  const reason = isUnavailable
    ? "CURRENTLY UNAVAILABLE"
    : isBeverageItem && t("label.order_with_your_server", "Order With Server");
  const ground = isSelected ? "selectedSKUItem" : "nonSelectedSkuItem";
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isSelected}
      isDisabled={isBlocked}
      onPress={onPress}
      pb="10px"
    >
      <Stack
        bg={isBlocked ? "#E5E5E5" : ground}
        borderColor={isSelected ? "primary.100" : "notSelectedOptionBorderColor"}
        borderWidth={isSelected ? 2 : 1}
        height="120px"
        justifyContent="center"
        p={isSelected ? "11px" : 3}
        space={1}
        variant="skuSelectorItem"
      >
        <Text noOfLines={2} textAlign="center" variant="skuSelectorItemName" {...flags}>
          {name}
        </Text>
        {reason ? (
          <Text color="skuUnavaliableTextColor" fontSize="xs" textAlign="center">
            {reason}
          </Text>
        ) : null}
        {displayPrice ? (
          <Text textAlign="center" variant="skuSelectorItemPriceText" {...flags}>
            {displayPrice}
          </Text>
        ) : null}
      </Stack>
      {isSelected && (
        <Box alignItems="center" bottom={0} left={0} position="absolute" right={0}>
          <Box bg="white" rounded="full">
            <BrandIcon height={21} iconName="circle-check-green-mobile" width={21} />
          </Box>
        </Box>
      )}
    </Pressable>
  );
}
