import { observer } from "mobx-react-lite";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { type CardFormPartProps, CardInput, FieldFrame } from "./card-form-field";

/** The maximum length. Canadian zip codes contain letters and a space, and are longer. */
const longest = (zipCode: string) => (Number.isNaN(Number(zipCode)) ? 7 : 5);

/** The field for the billing zip code, which also sets the country. */
export const ZipCodeInput = observer(function ZipCodeInput(part: CardFormPartProps) {
  const payment = usePayment();
  const { creditCardInfo: card } = payment;
  return (
    <FieldFrame field="zipCode" {...part}>
      <CardInput
        autoCapitalize="none"
        autoComplete="postal-code"
        isInvalid={!card.checkIfZipValid}
        label="Billing Zip/Postal Code*"
        maxLength={longest(card.zipCode)}
        onChangeText={(zipCode) => {
          card.zipCode = zipCode;
        }}
        onInputBlur={() => void payment.updateCityStateCountryFromZip()}
        value={card.zipCode}
      />
    </FieldFrame>
  );
});
