import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Divider } from "vornix/ui/elements/divider";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { HtmlComp } from "vornix/widgets/media/html-comp";

const forDelivery =
  "<ul><li>When you click “Place Order,” your payment will be authorized and charged. We do not allow Delivery orders to be edited or canceled once the order has been placed.</li></ul>";

export const ImportantText = observer(function ImportantText() {
  const isDelivered = useStore().checkout?.orderInstructionModel.isToGoDeliveryOrder;
  const text = isDelivered
    ? t("text.togo_delivery_payonline_disclaimer", forDelivery)
    : t("text.payonline_disclaimer");
  return (
    <VStack accessible={false} px={4} py={4} space={3}>
      <Divider bg="themeSectionSeparator" mb={2} />
      <Text color="role.heading" fontSize={16} fontWeight={500} role="heading">
        Important
      </Text>
      {text.includes("<") ? (
        <HtmlComp
          baseStyle={{ color: "role.body" }}
          innerHtml={text}
          tagsStyles={{ li: { fontSize: 14, fontWeight: 300, letterSpacing: 0.5, lineHeight: 18 } }}
        />
      ) : (
        <Text color="role.body" fontSize={16} fontWeight={300}>
          {text}
        </Text>
      )}
    </VStack>
  );
});
