import { VStack } from "vornix/ui/elements/stack";
import { MenuStage } from "../../menu/testing/menu-stage";
import { CartItem } from "./item-row/cart-item";
import { galleryLines } from "./testing/gallery-cart";

export const Lines = () => (
  <MenuStage>
    <VStack space={6}>
      {galleryLines.map((line) => (
        <CartItem key={line.id} cartItem={line} id={line.id} />
      ))}
    </VStack>
  </MenuStage>
);

export const PlacedLines = () => (
  <MenuStage>
    <VStack space={6}>
      {galleryLines.map((line) => (
        <CartItem key={line.id} cartItem={line} hideBottomControls id={line.id} inOrderDetails />
      ))}
    </VStack>
  </MenuStage>
);
