import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { CardIcon } from "vornix/features/checkout/payment/view/card-form/card-icon";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { ErrorPopup } from "vornix/widgets/dialogs/error-popup";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { partlyPaidTexts } from "../../paying/outcome-dialog";
import { useMobilePay } from "../../use-mobile-pay";
import { useDialogueCode } from "../use-dialogue-code";

const Message = ({ text }: { text: string }) => (
  <Text color="errorModalSubTitleTextColor" fontSize={14} lineHeight={20} mt={3} textAlign="center">
    {text}
  </Text>
);

/** Lists the cards that were refused. */
export const PaymentUnavailable = observer(function PaymentUnavailable() {
  const { checkModel } = useMobilePay();
  const errorCode = useDialogueCode();
  const { giftCardPaymentErrors: giftCards, creditCardPaymentErrors: cards } = checkModel;
  const isOne = giftCards.length + cards.length <= 1;
  return (
    <ErrorPopup
      buttonLabel="Back to Payment"
      errorCode={errorCode}
      icon="alert-fail"
      iconHeight={50}
      iconWidth={50}
      isOpen={checkModel.showPaymentErrors}
      modalBody={
        <>
          <Message
            text={`Your payment ${isOne ? "method was" : "methods were"} not able to be processed. Please try again with an alternate form of payment.`}
          />
          <ScrollView alignSelf="stretch" flexGrow={0} maxH="224px" mt={4}>
            <FailedPayments title="Gift Card">
              {giftCards.map(({ paymentLast4 }, index) => (
                <FailedPayment
                  icon={<BrandIcon height={32} iconName="gift-card-coloured" width={32} />}
                  key={String(index)}
                  name={`Gift Card ending in ${paymentLast4 ?? ""}`}
                />
              ))}
            </FailedPayments>
            <FailedPayments title="Credit/Debit Card">
              {cards.map(({ paymentLast4, cardType }, index) => (
                <FailedPayment
                  icon={<CardIcon type={cardType} />}
                  key={String(index)}
                  name={`Card ending in ${paymentLast4 ?? ""}`}
                />
              ))}
            </FailedPayments>
          </ScrollView>
        </>
      }
      onClick={() => checkModel.clearPaymentErrors()}
      popupDetails={{ title: `Transaction ${isOne ? "Incomplete" : "Failed"}` }}
    />
  );
});

const FailedPayments = ({ title, children }: { title: string; children: ReactNode[] }) =>
  children.length > 0 && (
    <VStack mb={3} space={2}>
      <Text color="errorModalTitleColor" fontSize={15} fontWeight={500}>
        {title}
      </Text>
      {children}
    </VStack>
  );

const FailedPayment = ({ icon, name }: { icon: ReactNode; name: string }) => (
  <HStack alignItems="center" space={3}>
    {icon}
    <Text color="errorModalSubTitleTextColor" flexShrink={1} fontSize={14}>
      {name}
    </Text>
  </HStack>
);

/** Says that the check is only partly paid. */
export const PartialPaymentFailure = observer(function PartialPaymentFailure() {
  const { checkModel } = useMobilePay();
  const [title, text] = partlyPaidTexts();
  return (
    <ErrorPopup
      buttonLabel="Ok"
      icon="alert-fail"
      iconHeight={50}
      iconWidth={50}
      isOpen={checkModel.containsPartialPayment}
      modalBody={<Message text={text} />}
      onClick={() => checkModel.clearPaymentErrors()}
      popupDetails={{ title }}
    />
  );
});
