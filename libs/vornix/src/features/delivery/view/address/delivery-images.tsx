import { observer } from "mobx-react-lite";
import type { IconName } from "vornix/assets/icon-names";
import { hasText, t } from "vornix/foundation/texts";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { Color } from "vornix/ui/style/style-types";
import { useBrandName } from "vornix/widgets/brand/use-brand-name";
import { HtmlComp } from "vornix/widgets/media/html-comp";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

const freeDeliveryCode = "coupon.code.strikethrough";

const terms = () => {
  const lines = [
    "Availability and delivery times vary by location.",
    "To Go Delivery orders are limited to $350.",
    "Only orders for immediate delivery qualify.",
    "Delivery and service fees apply.",
  ];
  // A code that the checkout doesn't take would be an empty promise.
  if (hasText(freeDeliveryCode)) {
    lines.unshift(`Get free delivery with promo code <b>${t(freeDeliveryCode)}</b>.`);
  }
  return `<ul>${lines.map((line) => `<li>${line}</li>`).join("")}</ul>`;
};

/** What speaks for a delivery, and its terms. */
export const DeliveryImages = observer(function DeliveryImages() {
  const brand = useBrandName();
  return (
    <VStack space={5}>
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
      <VStack space={1}>
        <Text color="grey300" fontWeight={600} role="heading">
          {t("togo_delivery.additional_info.title", "Delivery Information:")}
        </Text>
        <HtmlComp
          baseStyle={{ color: "role.body", fontSize: 14, lineHeight: 20 }}
          innerHtml={t("togo_delivery.additional_info.text", terms())}
          tagsStyles={{ li: { color: "role.body" } }}
        />
      </VStack>
    </VStack>
  );
});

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
