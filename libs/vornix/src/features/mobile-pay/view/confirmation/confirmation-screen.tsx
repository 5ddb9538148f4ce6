import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { PreAppliedDeductions } from "vornix/features/checkout/payment/view/summary/pre-applied-deductions";
import { t } from "vornix/foundation/texts";
import { Divider } from "vornix/ui/elements/divider";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useMobilePay } from "../../use-mobile-pay";
import type { MobilePayMoves } from "../moves";
import { CheckSummary } from "./check-summary";
import { PaymentStatus } from "./payment-status";
import { Survey } from "./survey";
import { TrackYourOrder } from "./track-your-order";

/** The confirmation of a paid check. */
export const ConfirmationScreen = observer(function ConfirmationScreen({
  trackOrder,
}: Pick<MobilePayMoves, "trackOrder">) {
  const store = useMobilePay();
  const { checkModel, emailReceiptModel } = store;
  useEffect(() => {
    store.analyticsModel.dispatchPageViewEvent(
      "Mobile Pay | paymentConfirmation",
      store.payment.flow,
    );
    store.dispatchMobilePayComplete();
  }, [store]);
  return (
    <ScrollView bg="mobilePayBgColor" flex={1}>
      <PaymentStatus />
      <VStack px={4} py={6} space={5}>
        <CheckSummary />
        <Divider bg="themeSectionSeparator" />
        {checkModel.preAppliedPayments.payments.length > 0 && (
          <>
            <VStack space={3}>
              <Text role="heading" variant="checkSummaryTitle">
                Payment Details
              </Text>
              <PreAppliedDeductions />
            </VStack>
            <Divider bg="themeSectionSeparator" />
          </>
        )}
        <VStack space={2}>
          <Text role="heading" variant="checkSummaryTitle">
            {t("text.mpay.confirmation.email_receipt_title", "Email Receipt")}
          </Text>
          <Text variant="checkSummaryEmailText">
            {`${t("text.mpay.confirmation.email_receipt_label", "Email sent to")} ${emailReceiptModel.emailId ?? ""}`}
          </Text>
        </VStack>
      </VStack>
      <Survey />
      <TrackYourOrder trackOrder={trackOrder} />
    </ScrollView>
  );
});
