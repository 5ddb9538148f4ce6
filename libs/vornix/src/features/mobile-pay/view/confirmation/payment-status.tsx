import { observer } from "mobx-react-lite";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { useMobilePay } from "../../use-mobile-pay";

export const PaymentStatus = observer(function PaymentStatus() {
  const { checkModel, payment, isPrintedCheck } = useMobilePay();
  const isOrder = payment.flow === PaymentFlow.MPAY_OPCIO;
  return (
    <Box bg="mobilePayConfirmationScreenBlockBG">
      <VStack alignItems="center" pb={isOrder ? 5 : 3} pt={6} px={6} space={3}>
        <BrandIcon height={50} iconName="mobile-pay-success-tick" width={50} />
        <Text role="heading" textAlign="center" variant="paymentCompleteText">
          {t("text.mpay.confirmation.payment_completed_title", "Payment Complete")}
        </Text>
        {!isOrder && (
          <Text color="role.body" fontSize={16} lineHeight={22} textAlign="center">
            {t("text.ot_paynow.paymentcompleted", "Thank you, your payment has been successful.")}
          </Text>
        )}
      </VStack>
      {isOrder && <BringYourCard />}
      <Box
        alignItems="center"
        bg={isOrder ? "mobilePayCheckArea" : undefined}
        pb={isOrder ? 4 : 5}
        pt={isOrder ? 4 : 0}
      >
        {isPrintedCheck && (
          <Text color="role.body" fontSize={14} lineHeight={22}>
            {`Payment Code: ${checkModel.order?.paymentCode ?? ""}`}
          </Text>
        )}
        <Text color="role.body" fontSize={14} lineHeight={22}>
          {`Check: ${checkModel.voskCheckNumber ?? ""}`}
        </Text>
      </Box>
    </Box>
  );
});

const BringYourCard = () => (
  <Box bg="mobilePayBringYourCardArea">
    <HStack alignItems="center" px={4} py={5} space={4}>
      <BrandIcon height={65} iconName="brand-creditCard-circle" width={65} />
      <Text color="role.body" flex={1} fontSize={14} lineHeight={20}>
        {t(
          "text.ot_paynow.togopaymentinfoforguest",
          "Please bring your payment card with you when you pick up your order. In the event there is an issue processing your online payment, we may need an alternate payment method at pick up.",
        )}
      </Text>
    </HStack>
    <Divider bg="mobilePayCallInCheckDivider" />
  </Box>
);
