import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { HStackWithArrows } from "vornix/widgets/scrollers/h-stack-with-arrows";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { RecommendedItem } from "../../browse/cards/recommended-item";
import type { DecodedMenuItem } from "../../listing/decoded-menu";

/** What other guests have with the dish, in a row that a mouse can move as well. */
export const GoesWellWith = observer(function GoesWellWith({
  items,
}: {
  items: readonly DecodedMenuItem[];
}) {
  return (
    <Box space={3}>
      <Divider variant="menu_detail_divider" />
      <HStack alignItems="center" px={5} space={2}>
        <BrandIcon alt="" height={24} iconName="great-pairings" width={24} />
        <Text color="recommendationsHeadingColor" role="heading" variant="recommendationsHeading">
          {t("label.pdp_recomm_heading", "Goes well with")}
        </Text>
      </HStack>
      <HStackWithArrows pb={5} pt={2} px={5} space={3}>
        {items.map((item, index) => (
          <Box flexShrink={0} key={item.id}>
            <RecommendedItem
              from="smart-recommendations"
              index={index}
              item={item}
              recommendedInMenuDetails
            />
          </Box>
        ))}
      </HStackWithArrows>
    </Box>
  );
});
