import { observer } from "mobx-react-lite";
import { useState } from "react";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { SavedCardForm } from "../../payment/show-credit-card-bottom-sheet";

/**
 * The form of the saved card that the guest has pressed. It stays rendered while its frame closes.
 */
export const OpenedCreditCard = observer(function OpenedCreditCard(props: {
  onCrossTap?: () => void;
}) {
  const { creditCardInfo, creditCards } = usePayment();
  const { cardIndexToLoadDetails: pressed } = creditCardInfo;
  const [shown, setShown] = useState<number | null>(null);
  if (pressed !== null && pressed !== shown && creditCards[pressed]) setShown(pressed);
  return shown === null ? null : <SavedCardForm cardIndex={shown} key={shown} {...props} />;
});
