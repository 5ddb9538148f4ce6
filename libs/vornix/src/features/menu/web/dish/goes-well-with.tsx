import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import type { DecodedMenuItem } from "../../listing/decoded-menu";
import { DishRow } from "../dish-row";

export const GoesWellWith = ({ items }: { items: readonly DecodedMenuItem[] }) => (
  <Box space={3}>
    <Divider variant="menu_detail_divider" />
    <HStack alignItems="center" px={5} space={2}>
      <BrandIcon alt="" height={24} iconName="great-pairings" width={24} />
      <Text color="recommendationsHeadingColor" role="heading" variant="recommendationsHeading">
        {t("label.pdp_recomm_heading", "Goes well with")}
      </Text>
    </HStack>
    <DishRow from="smart-recommendations" items={items} recommendedInMenuDetails />
  </Box>
);
