import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import type { CartItemRow } from "vornix/features/cart/items/cart-rows";
import { usePriceText } from "vornix/features/menu/listing/use-price-text";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useBrandRules } from "vornix/widgets/brand/use-brand-rules";
import { CartItemPicture } from "./cart-item-picture";
import { CartItemProperty } from "./cart-item-property";
import { CourseSwitch } from "./course-switch";
import { LineControls } from "./line-controls";

interface CartItemProps {
  id: string;
  cartItem: CartItemRow;
  /** Makes the line read-only. */
  hideBottomControls?: boolean;
  inOrderDetails?: boolean;
  /** In a read-only line, shows the course if it isn't the dish's default one. */
  showCoursingText?: boolean;
  /** Whether the order is for a meal at the restaurant. */
  isDipo?: boolean;
  /** Shows the quantity on a line of its own. */
  showQuantity?: boolean;
}

/** A line of a cart or of a placed order. */
export const CartItem = observer(function CartItem(props: CartItemProps) {
  const { id, cartItem, hideBottomControls = false, inOrderDetails = false } = props;
  const { label, menuTitle, quantity, selectedProperties, specialInstructions } = cartItem;
  const { menuList } = useStore();
  const editor = hideBottomControls ? null : menuList;
  const hasPictures = useBrandRules().isImageDisplayed();
  const writePrice = usePriceText();
  const price = Number(cartItem.price);
  const isCounted = inOrderDetails && !props.isDipo && !props.showQuantity;
  return (
    <VStack space={2}>
      {label ? <ItemIsFor name={label} /> : null}
      <HStack space={3}>
        {hasPictures && <CartItemPicture cartItem={cartItem} />}
        <VStack flex={1} space={1.5}>
          <HStack justifyContent="space-between" space={3}>
            <Text
              flexShrink={1}
              inOrderDetails={inOrderDetails}
              variant="cartItemMenuName"
              width={null}
            >
              {menuTitle}
              {isCounted && quantity > 1 && (
                <Text color="cartItemQuantityColor">{` x\u00a0${quantity}`}</Text>
              )}
            </Text>
            <Text
              color={inOrderDetails ? "orderDetailsCartItemPrice" : "cartItemPrice"}
              lineHeight={5}
              variant="cartItemPrice"
            >
              {price.toFixed(2) !== "0.00" && writePrice(price)}
            </Text>
          </HStack>
          {selectedProperties.map((property, index) => (
            <CartItemProperty
              key={`${property.selectedId} ${String(index)}`}
              inOrderDetails={inOrderDetails}
              property={property}
            />
          ))}
          {!isCounted && quantity > 0 && (
            <>
              <Quantity count={quantity} />
              {editor && <CourseSwitch cartItem={cartItem} menuList={editor} />}
            </>
          )}
          {props.showCoursingText && hideBottomControls && <CoursingText cartItem={cartItem} />}
        </VStack>
      </HStack>
      {specialInstructions ? (
        <VStack>
          <Text color="specialInstructions" fontWeight={600}>
            Special Instructions
          </Text>
          <Text color="specialInstructions" mt={0} variant="OrderSummaryCardSpecialInstructionText">
            {specialInstructions}
          </Text>
        </VStack>
      ) : null}
      {editor && <LineControls cartItem={cartItem} id={id} menuList={editor} />}
    </VStack>
  );
});

const ItemIsFor = ({ name }: { name: string }) => (
  <HStack borderBottomWidth={1} borderColor="themeSectionSeparator" pb={2} space={1}>
    <Text color="itemIsFor">Item is for</Text>
    <Text color="itemIsForName" flexShrink={1} underline>
      {name}
    </Text>
  </HStack>
);

const Quantity = ({ count }: { count: number }) => (
  <HStack accessible space={2}>
    <Text color="cartQuantityTextColor">Quantity</Text>
    <Text color="cartQuantityTextColor" fontWeight={600}>
      {count}
    </Text>
  </HStack>
);

const CoursingText = observer(function CoursingText({ cartItem }: Pick<CartItemProps, "cartItem">) {
  const { appAttributes } = useStore().common;
  const { defaultCourse, itemCourse } = cartItem;
  if (!defaultCourse || !itemCourse || defaultCourse === itemCourse) return null;
  const course = appAttributes?.courseOptions?.[itemCourse] ?? itemCourse;
  return (
    <Text color="themeTextColor" fontStyle="italic">
      {`To be served with ${course.toLowerCase()}`}
    </Text>
  );
});
