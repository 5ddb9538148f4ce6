import type { DecodedMenuItem } from "vornix/features/menu/listing/decoded-menu";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandBgImage } from "vornix/widgets/brand/brand-bg-image";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { RecommendationsSlider } from "../../browse/cards/recommendations-slider";
import type { DishNavigation } from "../head/menu-item-info";

interface RecommendationsBandProps {
  items: readonly DecodedMenuItem[];
  navigation?: DishNavigation;
}

export const RecommendationsBand = ({ items, navigation }: RecommendationsBandProps) => (
  <BrandBgImage fileName="order-settings-bg-texture-two" resizeMode="repeat">
    <Box pb={3} pt={5} space={3}>
      <HStack alignItems="center" px={5} space={2}>
        <BrandIcon alt="recommended items" height={24} iconName="great-pairings" width={24} />
        <Text fontSize="xl" role="heading" variant="RecommendedPairingText">
          {t("label.pdp_recomm_heading", "Goes well with")}
        </Text>
      </HStack>
      <RecommendationsSlider items={items} navigation={navigation} recommendedInMenuDetails />
    </Box>
  </BrandBgImage>
);
