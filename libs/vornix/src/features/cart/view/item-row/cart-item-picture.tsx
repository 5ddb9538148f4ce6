import { useState } from "react";
import type { CartItemRow } from "vornix/features/cart/items/cart-rows";
import { DishPicture } from "vornix/features/menu/browse/cards/dish-picture";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { useToken } from "vornix/ui/style/use-token";
import { ImageView } from "vornix/widgets/media/image-view";

/** The picture of a line's dish. Pressing it shows the picture in full screen. */
export function CartItemPicture({ cartItem }: { cartItem: CartItemRow }) {
  const { imageUrl, menuTitle } = cartItem;
  const [isOpen, setIsOpen] = useState(false);
  const frame = useToken<StyleRecord>("components.Image.variants", "cartItemImage");
  if (!imageUrl) {
    return (
      <Box {...(frame as object)} overflow="hidden">
        <DishPicture />
      </Box>
    );
  }
  return (
    <>
      <Pressable
        {...(frame as object)}
        accessibilityLabel={menuTitle}
        accessibilityRole="imagebutton"
        onPress={() => setIsOpen(true)}
        overflow="hidden"
      >
        <DishPicture alt="" imageURL={imageUrl} />
      </Pressable>
      <ImageView
        imageUrl={imageUrl}
        name={menuTitle ?? ""}
        setIsVisible={setIsOpen}
        visible={isOpen}
      />
    </>
  );
}
