import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";

/** The heading of the address page for to-go orders. */
export const TogoHead = () => (
  <VStack space={1}>
    <Text
      isMobile={useIsNarrow()}
      platformIsMobileApp={useIsPhoneApp()}
      role="heading"
      variant="deliveryAddressStartText"
    >
      {t("togo.delivery.startText", "Provide your delivery address to start")}
    </Text>
    <Text color="togoDeliveryTextGrey" fontSize={14}>
      {t("togo.delivery.exampleText", "e.g. 123 sample street, FL 32830")}
    </Text>
  </VStack>
);

/** The heading of the address page for catering. */
export const CateringHead = () => (
  <Text fontWeight={600} isMobile={useIsNarrow()} role="heading" variant="deliveryAddressStartText">
    {t("catering.delivery.startText", "Provide your Delivery Address")}
  </Text>
);

export const RequiredNote = () => (
  <Text fontSize={12} variant="deliveryAddressRequiredFieldText">
    {"* Required Field"}
  </Text>
);
