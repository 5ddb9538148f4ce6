import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import { t } from "vornix/foundation/texts";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Checkbox } from "vornix/ui/form/checkbox";
import { BrandBgImage } from "vornix/widgets/brand/brand-bg-image";
import { useBrandName } from "vornix/widgets/brand/use-brand-name";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { PopoverWrapper } from "vornix/widgets/tooltips/popover-wrapper";
import { useIsAppDelivery } from "../use-is-app-delivery";
import { CustomAmount } from "./custom-amount";
import { SliderComponent } from "./slider-component";

/** The section for the tip. Hidden if the guest pays at the restaurant. */
export const Gratuity = observer(function Gratuity() {
  const payment = usePayment();
  const explanation = useExplanation();
  if (payment.isPayAtRest || payment.allowedPaymentMethods === "PAY_REST") return null;
  return (
    <BrandBgImage fileName="gratuity-texture">
      <VStack pb={3} pt={5} px={4} space={4}>
        <VStack space={1}>
          <AddGratuity />
          {explanation ? (
            <Text aria-hidden color="role.muted" fontSize={13} lineHeight={18}>
              {explanation}
            </Text>
          ) : null}
        </VStack>
        <SelectGratuityAmount />
      </VStack>
    </BrandBgImage>
  );
});

/** Returns the note about the tip, or null if there is none. */
function useExplanation() {
  const { flow } = usePayment();
  const isAppDelivery = useIsAppDelivery();
  const brand = useBrandName();
  if (flow === PaymentFlow.MPAY_OPCIO) {
    return t(
      "placeholder.mpay.gratuity",
      "Adding gratuity now enables us to provide a more contact-less payment experience",
    );
  }
  if (flow !== PaymentFlow.CHECKOUT && flow !== PaymentFlow.GC_CHECKOUT) return null;
  return isAppDelivery
    ? t(
        "label.togodelivery_gratuity_text",
        `Gratuity will be shared equally between your ${brand} TO GO Specialist and Delivery Courier.`,
      )
    : t("placeholder.gratutity");
}

/** The checkbox that turns the tip on, and the tip's amount. */
export const AddGratuity = observer(function AddGratuity() {
  const payment = usePayment();
  const { checkout } = useStore();
  const { gratuityModel: tip } = payment;
  const isForDelivery =
    !payment.isMobilePayFlowActive && checkout?.orderInstructionModel.isToGoDeliveryOrder;
  const calculation = isForDelivery
    ? t(
        "tooltip.togoDeliveryGratuity",
        "Gratuity calculations are based on subtotal before discounts, taxes, delivery, and other fees.",
      )
    : t(
        "tooltip.gratuity",
        "Gratuity calculations are based on subtotal before discounts, inclusive of tax.",
      );
  return (
    <HStack alignItems="center" space={2}>
      <Checkbox
        _text={{ variant: "addGratuityText" }}
        flexShrink={1}
        isChecked={tip.addGratuity}
        onChange={(hasTip) => {
          tip.addGratuity = hasTip;
        }}
        value="gratuity"
      >
        {t("label.add_gratutity")}
      </Checkbox>
      <PopoverWrapper
        placement="bottom left"
        popoverContent={calculation}
        triggerElement={<BrandIcon height={18} iconName="info" width={18} />}
      />
      <Text flex={1} textAlign="right" variant="addGratuityText">
        {payment.showFormattedPrice(payment.gratuity)}
      </Text>
    </HStack>
  );
});

/** The choice of the tip's amount. A custom amount is cleared on mount. */
export const SelectGratuityAmount = observer(function SelectGratuityAmount() {
  const { gratuityModel: tip } = usePayment();
  const [typed, setTyped] = useState("");
  useEffect(() => {
    tip.customAmount = "0.00";
  }, [tip]);
  if (!tip.addGratuity) return null;
  return tip.showCustomAmount ? (
    <CustomAmount setTyped={setTyped} typed={typed} />
  ) : (
    <SliderComponent />
  );
});
