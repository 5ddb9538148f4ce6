import type { CartItemRow } from "vornix/features/cart/items/cart-rows";

const option = (name: string, group = "", price = 0) => ({
  name: group,
  selectedId: name,
  options: [{ id: name, name, price }],
});

/** Creates a line of the gallery's cart. `picture` is the name of one of the sandbox's pictures. */
const galleryLine = (
  menuTitle: string,
  price: string,
  more: Partial<CartItemRow> & { picture?: string } = {},
): CartItemRow => {
  const { picture, ...row } = more;
  return {
    id: menuTitle,
    productId: "prod1",
    skuId: "sku1",
    menuTitle,
    price,
    quantity: 1,
    breadCount: 0,
    selectedProperties: [],
    imageUrl: picture && `/pictures/food/${picture}.webp`,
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

export const galleryPrices = {
  subtotal: 57.46,
  bagFee: 0.25,
  deliveryFee: 5.99,
  taxesAndFees: 7.73,
  serviceFee: 3.5,
  gratuity: 8.5,
  tax: 4.23,
  couponDiscount: 12.5,
  orderTotal: 67.44,
  couponCode: "FREEDELIVERY",
};

export const payments = [
  { paymentMethod: "giftCard", amount: 25, giftCardNumber: "6006491260550218" },
  { paymentMethod: "creditCard", amount: 42.44, creditCardType: "visa", paymentCardToken: "41111" },
];
