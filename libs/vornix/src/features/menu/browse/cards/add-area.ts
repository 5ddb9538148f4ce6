import { t } from "vornix/foundation/texts";
import type { DishOnCard } from "./card-props";

/** The button or the text that a dish's card shows. */
type AddArea =
  | "add"
  /** A button that opens the dish. */
  | "open"
  /** A disabled button with a tooltip. */
  | "blocked"
  | "unavailable"
  | "from server"
  | "dine-in only";

interface Order {
  isDineinOrder: boolean;
  /** Whether the restaurant takes online orders. */
  isOnline: boolean;
  isMenuSearch?: boolean;
}

export function addAreaOf(dish: Partial<DishOnCard>, order: Order): AddArea {
  const { isDineinOrder, isOnline, isMenuSearch } = order;
  if (dish.isUnavailable) return dish.isAdvanceOrderingProduct ? "add" : "unavailable";
  if (dish.isBeverageItem) return "from server";
  if (dish.isDineInOnly) return isDineinOrder ? "from server" : "dine-in only";
  if (isMenuSearch) return "open";
  return dish.isAlcohol || !isOnline ? "blocked" : "add";
}

/** Returns the text that replaces the button, or "" if the card has a button. */
export function refusalText(area: AddArea): string {
  if (area === "unavailable") return "Currently Unavailable";
  if (area === "from server") return t("label.order_with_your_server", "Order With Server ");
  return area === "dine-in only" ? t("label.dine_in_only", "Dine In Only") : "";
}
