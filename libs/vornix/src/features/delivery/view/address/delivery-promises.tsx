import type { IconName } from "vornix/assets/icon-names";
import { t } from "vornix/foundation/texts";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { Color } from "vornix/ui/style/style-types";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

/** Two tiles that promote the delivery. */
export const DeliveryPromises = ({ brand }: { brand: string }) => (
  <HStack space={3}>
    <Tile
      bg="togoDeliveryImagesBg1"
      iconName="togo-del-location"
      text={t("togo.deliveryPromoImage1", `Enjoy ${brand} without leaving your home!`)}
    />
    <Tile
      bg="togoDeliveryImagesBg2"
      iconName="togo-del-car"
      text={t("togo.deliveryPromoImage2", "Delivery powered by Uber")}
    />
  </HStack>
);

const Tile = ({ bg, iconName, text }: { bg: Color; iconName: IconName; text: string }) => (
  <VStack
    alignItems="center"
    bg={bg}
    flex={1}
    minH="144px"
    px={3}
    py={4}
    radiusValue={8}
    space={3}
    variant="borderRadiusValue"
  >
    <BrandIcon alt="Home delivery" height={48} iconName={iconName} width={48} />
    <Text variant="deliveryAccentText">{text}</Text>
  </VStack>
);
