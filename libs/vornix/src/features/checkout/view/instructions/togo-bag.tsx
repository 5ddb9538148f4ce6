import { observer } from "mobx-react-lite";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { TwoRadioButtons } from "vornix/widgets/dates/two-radio-buttons";
import { question } from "../text-styles";

/** Asks whether to add a bag to the order. */
export const TogoBag = observer(function TogoBag() {
  const checkout = useCheckout();
  const { isBagFeeSelected: hasBag } = checkout.orderInstructionModel;
  return (
    <VStack role="radiogroup" space={3}>
      <Text {...question}>{t("label.carryout_question")}</Text>
      <TwoRadioButtons
        firstName={t("label.carryout_no")}
        firstOnPress={() => hasBag && inBackground(checkout.removeBagFee())}
        firstValue={hasBag === false}
        isTogoBag
        secondName={t("label.carryout_yes")}
        secondOnPress={() => hasBag || inBackground(checkout.applyBagFee())}
        secondValue={hasBag === true}
      />
    </VStack>
  );
});
