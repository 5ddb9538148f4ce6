import { ORDER_TYPES } from "../order-types";

type Drink = "Liquor" | "Beer" | "Wine" | "Alcohol";

/** Whether a restaurant may sell each kind of drink to go or deliver it. */
type AlcoholPermissions = Partial<
  Record<`is${Drink}AllowedFor${"ToGo" | "Delivery"}`, boolean | null>
>;

const drinks: Readonly<Record<string, Drink>> = { LIQUOR: "Liquor", BEER: "Beer", WINE: "Wine" };

/** In the result, `isAlcohol` means that the order can't include the item. */
export function decodeIsAlcohol(
  isAlcohol: boolean | null | undefined,
  restaurant: AlcoholPermissions | null | undefined,
  subclass: string | null | undefined,
  orderType: number | null | undefined,
): { isAlcohol: boolean; toolTipMessage: string } {
  if (!isAlcohol) return { isAlcohol: false, toolTipMessage: "" };
  // If the subclass is undefined, the restaurant's rule for alcohol in general applies. An unknown
  // subclass is never allowed.
  const drink = subclass === undefined ? "Alcohol" : drinks[subclass ?? ""];
  if (orderType === ORDER_TYPES.TOGO_PICKUP || orderType === ORDER_TYPES.CATERING_PICKUP) {
    return {
      isAlcohol: !drink || !restaurant?.[`is${drink}AllowedForToGo`],
      toolTipMessage: "DINE IN ONLY",
    };
  }
  if (orderType === ORDER_TYPES.CATERING_DELIVERY) {
    return {
      isAlcohol: !drink || !restaurant?.[`is${drink}AllowedForDelivery`],
      toolTipMessage: "Sorry, this location do not deliver alcohol items",
    };
  }
  return { isAlcohol: true, toolTipMessage: "" };
}
