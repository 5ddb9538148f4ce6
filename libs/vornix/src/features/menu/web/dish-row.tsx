import { Box } from "vornix/ui/elements/box";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { HStackWithArrows } from "vornix/widgets/scrollers/h-stack-with-arrows";
import { type RecommendationRowProps, RecommendedItem } from "../browse/cards/recommended-item";
import type { DecodedMenuItem } from "../listing/decoded-menu";
import { MenuItemCardHorizontal } from "./menu-item-card-horizontal";

interface DishRowProps extends Pick<RecommendationRowProps, "from" | "recommendedInMenuDetails"> {
  items: readonly DecodedMenuItem[];
}

/** A row of dishes that scrolls sideways. */
export function DishRow({ items, ...row }: DishRowProps) {
  const WideCard = useIsNarrow() ? undefined : MenuItemCardHorizontal;
  return (
    <HStackWithArrows pb={5} pt={2} px={5} space={3}>
      {items.map((item, index) => (
        <Box flexShrink={0} key={item.id}>
          <RecommendedItem index={index} item={item} WideCard={WideCard} {...row} />
        </Box>
      ))}
    </HStackWithArrows>
  );
}
