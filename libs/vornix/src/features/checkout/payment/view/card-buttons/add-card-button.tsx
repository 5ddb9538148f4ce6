import { observer } from "mobx-react-lite";
import type { CreditCardModel } from "vornix/core/account/credit-card-model";
import { useStore } from "vornix/core/use-store";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { CREDIT_CARD_FORM_FLOW, CreditCardFlowSource } from "vornix/foundation/card-form";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import { Pressable } from "vornix/ui/elements/pressable";
import { Spinner } from "vornix/ui/elements/spinner";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { activeMobilePay } from "../paying-store";

interface AddCardButtonProps {
  source?: CreditCardFlowSource;
  verifyIsAddClicked: () => void;
  navigateBack: () => void;
  closeSheet?: () => void;
}

/** If the form asks for the whole address, the guest first has to agree to saving the card. */
const canAdd = (card: CreditCardModel) =>
  card.creditCardFormFlow === null && (card.saveCreditCard || !card.fullAVSEnabled);

/** Saves the entered card in the guest's account, or prepares it for the payment. */
export const AddCardButton = observer(function AddCardButton(props: AddCardButtonProps) {
  const { source, verifyIsAddClicked, navigateBack, closeSheet } = props;
  const payment = usePayment();
  const store = useStore();
  const isPhoneApp = useIsPhoneApp();
  const { creditCardInfo: card } = payment;
  const isForAccount = source === CreditCardFlowSource.USER_PROFILE;
  async function add() {
    await payment.completeAddress();
    if (!canAdd(card)) return;
    card.setPaymentTokenToNull();
    verifyIsAddClicked();
    if (!card.isValid) return;
    const payingStore =
      payment.flow === PaymentFlow.CHECKOUT ? store.checkout : activeMobilePay(payment);
    if (!isForAccount && !payingStore) return;
    card.creditCardFormFlow = CREDIT_CARD_FORM_FLOW.ADD;
    await (isForAccount
      ? payment.saveCreditCardToProfile()
      : payingStore?.tokenizeCreditCardAndHandleErrors());
    if (isForAccount || isPhoneApp) navigateBack();
    else closeSheet?.();
  }
  const isDisabled = !canAdd(card);
  return (
    <TrackComp dataLinkInfo="add new card|add cta">
      <Pressable
        alignItems="center"
        flex={1}
        height="56px"
        isDisabled={isDisabled}
        justifyContent="center"
        onPress={() => void add()}
        opacity={isDisabled ? 0.5 : 1}
        variant="addEditCreditCard_add_pressable"
      >
        {card.creditCardFormFlow === CREDIT_CARD_FORM_FLOW.ADD ? (
          <Spinner color="white" />
        ) : (
          <Text mb={0} mt={0} variant="addEditCreditCard_add_pressable_text">
            {isForAccount ? "ADD" : "CONTINUE"}
          </Text>
        )}
      </Pressable>
    </TrackComp>
  );
});
