import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, Stack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Tooltip } from "vornix/ui/overlay/tooltip";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { ArrowIcon } from "vornix/widgets/small/arrow-icon";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

interface QuantitySelectorProps {
  quantity?: number;
  onIncrement: () => void;
  onDecrement: () => void;
  maxQuantityThreshold?: number;
}

/** The dish's quantity, with buttons to change it. */
export function QuantitySelector(props: QuantitySelectorProps) {
  const { quantity = 0, onIncrement, onDecrement, maxQuantityThreshold = 100 } = props;
  const color = useIsPhoneApp() ? "secondary.300" : "quantityArrowColor";
  const increase = t(
    "accessibility.button.menu_item_details_quantity_increase_left_arrow",
    "increase quantity",
  );
  return (
    <Stack alignItems="center" direction={{ base: "column", md: "row" }} space={{ base: 0, md: 3 }}>
      <Text variant="quantityText">Quantity</Text>
      <HStack alignItems="center">
        <TrackComp dataLinkInfo="quantity | descrease">
          <Pressable
            accessibilityLabel={t(
              "accessibility.button.menu_item_details_quantity_decrease_left_arrow",
              "decrease quantity",
            )}
            isDisabled={quantity <= 1}
            _disabled={{ opacity: 0.4 }}
            {...step}
            onPress={onDecrement}
          >
            <ArrowIcon direction="left" height={18} stroke={color} width={10} />
          </Pressable>
        </TrackComp>
        <Text
          accessibilityLiveRegion="polite"
          color="quantityColor"
          pt={0}
          fontSize="lg"
          minWidth={6}
          textAlign="center"
          variant="quantityNumber"
        >
          {quantity}
        </Text>
        {maxQuantityThreshold > quantity ? (
          <TrackComp dataLinkInfo="quantity | increase">
            <Pressable accessibilityLabel={increase} {...step} onPress={onIncrement}>
              <ArrowIcon direction="right" height={18} stroke={color} width={10} />
            </Pressable>
          </TrackComp>
        ) : (
          <Tooltip hasArrow label="Max allowed quantity reached" placement="top">
            <Box accessibilityLabel={increase} accessible aria-disabled role="button" {...step}>
              <ArrowIcon direction="right" height={18} stroke="quantityArrowColor" width={10} />
            </Box>
          </Tooltip>
        )}
      </HStack>
    </Stack>
  );
}

const step = { alignItems: "center", boxSize: "44px", justifyContent: "center" } as const;
