import { Text } from "vornix/ui/elements/text";
import type { DishOnCard } from "./card-props";
import { priceParts } from "./price-parts";

export interface CardPriceProps
  extends Pick<DishOnCard, "displayPrice" | "calorieCount" | "nutritionalFDAMessage"> {
  showCalorieDetails?: boolean;
  /** Hides only the separator between price and calories. */
  hideCalorieDetails?: boolean;
}

/** The price and, if `showCalorieDetails` is set, the calories, on one line. */
export function CardPrice(props: CardPriceProps) {
  const { displayPrice, showCalorieDetails, hideCalorieDetails } = props;
  const { words, amount } = priceParts(displayPrice);
  const calories = showCalorieDetails && caloriesOf(props);
  return (
    <Text noOfLines={1} variant="menuItemPriceContainerText">
      {words ? (
        <Text color="menuItemPriceColor" fontSize="xs" fontWeight={300}>
          {`${words} `}
        </Text>
      ) : null}
      {amount ? (
        <Text color="menuItemPriceColor" variant="menuItemPrice">
          {amount}
        </Text>
      ) : null}
      {calories && displayPrice && !hideCalorieDetails ? (
        <Text color="themeSectionSeparator">{"\u00A0 | \u00A0"}</Text>
      ) : null}
      {calories ? (
        <Text color="menuItemCalorieColor" variant="menuItemCalorieText">
          {calories}
        </Text>
      ) : null}
    </Text>
  );
}

function caloriesOf({ calorieCount, nutritionalFDAMessage }: CardPriceProps) {
  return nutritionalFDAMessage?.trim() || (calorieCount ? `${calorieCount} cal` : "");
}
