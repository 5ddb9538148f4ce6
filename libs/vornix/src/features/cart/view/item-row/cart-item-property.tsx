import { observer } from "mobx-react-lite";
import type { CartRowProperty } from "vornix/features/cart/items/cart-rows";
import { usePriceText } from "vornix/features/menu/listing/use-price-text";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";

interface CartItemPropertyProps {
  property: CartRowProperty;
  inOrderDetails?: boolean;
}

/** A selected option of a dish, with its extra price. */
export const CartItemProperty = observer(function CartItemProperty({
  property,
  inOrderDetails,
}: CartItemPropertyProps) {
  const writePrice = usePriceText();
  return (
    <Box>
      {property.name ? (
        <Text inOrderDetails={inOrderDetails} variant="cartItemMenuPropertyName" width={null}>
          {property.name}
        </Text>
      ) : null}
      {property.options.map(({ id, name, price = 0 }) => (
        <Text
          key={id ?? name}
          color="cartItemOption"
          fontSize={inOrderDetails ? "xs" : "sm"}
          noOfLines={3}
        >
          {name}{" "}
          {price > 0 && (
            <Text fontStyle="italic" variant="cartItemPropertyPrice">
              {`(+${writePrice(price)})`}
            </Text>
          )}
        </Text>
      ))}
    </Box>
  );
});
