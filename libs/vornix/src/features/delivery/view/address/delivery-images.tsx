import { observer } from "mobx-react-lite";
import { hasText, t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useBrandName } from "vornix/widgets/brand/use-brand-name";
import { HtmlComp } from "vornix/widgets/media/html-comp";
import { DeliveryPromises } from "./delivery-promises";

const freeDeliveryCode = "coupon.code.strikethrough";

const terms = () => {
  const lines = [
    "Availability and delivery times vary by location.",
    "To Go Delivery orders are limited to $350.",
    "Only orders for immediate delivery qualify.",
    "Delivery and service fees apply.",
  ];
  // The promo code exists only if the services' texts contain it.
  if (hasText(freeDeliveryCode)) {
    lines.unshift(`Get free delivery with promo code <b>${t(freeDeliveryCode)}</b>.`);
  }
  return `<ul>${lines.map((line) => `<li>${line}</li>`).join("")}</ul>`;
};

/** Promotes the delivery, and lists its terms. */
export const DeliveryImages = observer(function DeliveryImages() {
  const brand = useBrandName();
  return (
    <VStack space={5}>
      <DeliveryPromises brand={brand} />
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
