import { useRef } from "react";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { Spinner } from "vornix/ui/elements/spinner";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";

interface CheckOutButtonProps {
  onPress: () => void;
  /** The formatted price. May be empty. */
  totalPrice?: string;
  itemsCount?: number;
  isCheckoutEnabled: boolean;
  loading: boolean;
  orderType?: number;
}

/** A second press within this many milliseconds is ignored. */
const doublePressTime = 100;

const fade = {
  linearGradient: {
    colors: ["cartCheckoutButtonLinearGradientStart", "cartCheckoutButtonLinearGradientEnd"],
    start: [0, 0],
    end: [0, 1],
  },
} as const;

/** The button that starts the checkout, with the total price and the number of items. */
export function CheckOutButton(props: CheckOutButtonProps) {
  const { onPress, totalPrice, itemsCount = 0, isCheckoutEnabled, loading } = props;
  const lastPress = useRef(Number.NEGATIVE_INFINITY);
  const press = () => {
    const now = performance.now();
    if (now - lastPress.current < doublePressTime) return;
    lastPress.current = now;
    onPress();
  };
  const label =
    props.orderType === ORDER_TYPES.ORDER_AHEAD
      ? t("dipo_checkout_button_label", " Review Order")
      : "Checkout";
  const count = `${itemsCount} ${itemsCount === 1 ? "item" : "items"}`;
  return (
    <Box bg={fade}>
      <Pressable
        accessibilityLabel={loading ? label.trim() : undefined}
        isDisabled={!isCheckoutEnabled || loading}
        onPress={press}
      >
        <HStack
          bg={isCheckoutEnabled ? "checkoutButtonBackgroundColor" : "themeDisableButton"}
          justifyContent={loading ? "center" : "space-between"}
          minHeight="60px"
          variant="checkoutBtn"
        >
          {loading ? (
            <Spinner color="white" />
          ) : (
            <>
              <Text variant="checkoutText">{label}</Text>
              <Box alignItems="flex-end">
                {totalPrice ? (
                  <Text py={0} variant="checkoutPriceText">
                    {totalPrice}
                  </Text>
                ) : null}
                <Text color="white" variant="checkoutNoOfItems">
                  {count}
                </Text>
              </Box>
            </>
          )}
        </HStack>
      </Pressable>
    </Box>
  );
}
