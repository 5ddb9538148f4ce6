/*
 * Collects the cart's text styles for `sharedComponents`, partly taken over from the themes' own
 * cart texts and partly set here. `itemName` and `itemProperty` aren't among them, because
 * palettes spread these into variants of their own.
 */
import type { StyleRecord } from "vornix/ui/style/style-types";
import type { Slots } from "../../shared/slots";
import { cartTexts as themeTexts } from "../../shared/text/cart";

/**
 * Cancel and remove share this look and differ only in colour.
 */
const action = {
  fontSize: "xs",
  fontWeight: 400,
  lineHeight: 4,
  textTransform: "uppercase",
} satisfies StyleRecord;

export const cartTexts = {
  addMoreItemsText: { ...themeTexts.addMoreItemsText, fontWeight: 400 },
  cartItemCancelText: { ...action, color: "secondary.300" },
  cartItemPrice: themeTexts.cartItemPrice,
  cartItemRemoveText: { ...action, color: "white" },
  cartMessageText: themeTexts.cartMessageText,
  checkoutNoOfItems: { fontSize: "xxs" },
  checkoutPriceText: { color: "white", fontSize: "md", fontWeight: 400, lineHeight: 5 },
  checkoutText: themeTexts.checkoutText,
  emptyCartText: themeTexts.emptyCartText,
  errorDialogBoxTitle: { fontSize: "lg", fontWeight: 400 },
  numberOfCartItems: { fontWeight: 500 },
  reservationLocationSelectCTAText: { fontSize: 12, fontWeight: 400 },
} satisfies Slots;

/**
 * The fixed "164px" on the web applies in the cart, and also when the flag is undefined. In the
 * order details the name may take the full width.
 */
export const itemName = (inOrderDetails: boolean | undefined) =>
  ({
    letterSpacing: -0.3,
    lineHeight: 5,
    width: 40,
    _web: { width: inOrderDetails ? "100%" : "164px" },
  }) satisfies StyleRecord;

/** The selected options of a dish in the cart. */
export const itemProperty = {
  ...themeTexts.cartItemMenuPropertyName,
  _web: { width: "176px" },
} satisfies StyleRecord;
