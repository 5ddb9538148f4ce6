import type { CartItemRow } from "vornix/features/cart/items/cart-rows";

const option = (name: string, group = "", price = 0) => ({
  name: group,
  selectedId: name,
  options: [{ id: name, name, price }],
});

/** A line as the gallery shows it; `picture` is one of those that the sandbox serves. */
export const galleryLine = (
  menuTitle: string,
  price: string,
  more: Partial<CartItemRow> & { picture?: string } = {},
): CartItemRow => {
  const { picture, ...row } = more;
  return {
    ...{ id: menuTitle, productId: "prod1", skuId: "sku1", menuTitle, price, quantity: 1 },
    ...{ breadCount: 0, selectedProperties: [] },
    imageUrl: picture && `/pictures/food/${picture}.png`,
    ...row,
  };
};

export const galleryLines = [
  galleryLine("Grilled Ribeye with Garlic Butter", "31.99", {
    picture: "ribeye",
    selectedProperties: [
      option("Medium Rare", "Temperature"),
      option("Loaded Baked Potato with Bacon and Cheddar", "First Side", 2.49),
      option("Steamed Broccoli", "Second Side"),
    ],
    label: "Ana",
    specialInstructions: "Sauce on the side, please. No salt on the potato.",
  }),
  galleryLine("Minestrone", "25.47", { picture: "minestrone", quantity: 3 }),
  galleryLine("Garlic Breadsticks", "0.00"),
];
