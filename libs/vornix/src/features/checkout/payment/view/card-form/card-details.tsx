/*
 * Draws the name, number, expiry date and security code of a card. Each field passes the typed
 * text to `creditCardInfo` and shows what the store makes of it, so grouping and separators come
 * from the store. The detected card type feeds back into the icon, the length limits and the name
 * of the security code. For a saved card, the number is replaced by a mask, while the other fields
 * stay open to changes.
 */
import { observer } from "mobx-react-lite";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { removeSpecialCharactersFormName } from "vornix/foundation/names";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { PopoverWrapper } from "vornix/widgets/tooltips/popover-wrapper";
import { type CardFormPartProps, CardInput, FieldFrame } from "./card-form-field";
import { CardIcon } from "./card-icon";

/** The fields for the card itself. The number of a saved card can't be changed. */
export const CardDetails = observer(function CardDetails(part: CardFormPartProps) {
  const { creditCardInfo: card } = usePayment();
  // While editing, the number field is read-only and shows only the last four characters of the
  // saved token: "4111000000001111" reads "xxxx-xxxx-xxxx-1111". That mask has 16 characters and 3
  // dashes, hence the limit of 19. The number's validity is ignored as well, since the guest
  // couldn't correct it.
  const isEditing = card.isEditingCreditCard;
  const isInFront = useIsFocusedHook();
  const isPhoneApp = useIsPhoneApp();
  return (
    <VStack space={5}>
      <FieldFrame field="firstAndLastName" {...part}>
        <CardInput
          autoCapitalize="words"
          autoComplete="off"
          // Behind another screen, focusing the field would open the keyboard over that screen.
          autoFocus={isPhoneApp && isInFront}
          label="Name on Card*"
          maxLength={32}
          onChangeText={(name) => {
            // Cleaned on each change, before it is stored, so a refused character disappears at
            // once: `Ana "O" Ortega#` becomes "Ana O Ortega".
            card.firstAndLastName = removeSpecialCharactersFormName(name);
          }}
          onInputBlur={() => card.onUpdateCCName()}
          value={card.firstAndLastName}
        />
      </FieldFrame>
      <FieldFrame field="cardNumber" {...part}>
        <CardInput
          autoComplete="off"
          contextMenuHidden
          InputLeftElement={
            <Box mr={3}>
              <CardIcon type={card.cardType} />
            </Box>
          }
          isInvalid={!isEditing && !card.isCardNumberValid}
          isReadOnly={isEditing}
          keyboardType="number-pad"
          label="Card Number*"
          maxLength={isEditing ? 19 : card.maxLength}
          onChangeText={(number) => {
            // The field shows the store's version of this text: "378282246310005" comes back as
            // "3782-822463-10005". The limit from `card.maxLength` has to leave room for the
            // dashes.
            card.cNumber = number;
          }}
          value={
            isEditing ? `xxxx-xxxx-xxxx-${card.savedCardPaymentToken.slice(-4)}` : card.cNumber
          }
        />
      </FieldFrame>
      <HStack space={5}>
        <FieldFrame field="expiry" flex={1} {...part}>
          <CardInput
            accessibilityLabel={t(
              "accessibility.select.add_edit_credit_card_expiry_month_year_input",
              "expiry month and year",
            )}
            autoComplete="cc-exp"
            contextMenuHidden
            isInvalid={!card.isCardExpiryValid}
            keyboardType="number-pad"
            label="MM/YY*"
            maxLength={5}
            onChangeText={(expiry) => {
              // Typed digits come back with a slash: "1229" reads "12/29", which fills the limit
              // of 5.
              card.expiry = expiry;
            }}
            value={card.expiry}
          />
        </FieldFrame>
        <FieldFrame field="cvv" flex={1} {...part}>
          <CardInput
            autoComplete="cc-csc"
            contextMenuHidden
            InputRightElement={<SecurityCodeHint />}
            isInvalid={!card.isCardCVVValid}
            keyboardType="number-pad"
            label={card.cardCVVLabel.replace(/\*?$/, "*")}
            maxLength={card.cardCVVLength}
            onChangeText={(code) => {
              // The label above swaps an optional final "*" for exactly one, so "CID" and "CID*"
              // both give "CID*". The star also marks the field as required for its line colour.
              // Label and limit follow the card type, for example four digits for a CID.
              card.cvv = code;
            }}
            type="password"
            value={card.cvv}
          />
        </FieldFrame>
      </HStack>
    </VStack>
  );
});

/**
 * Takes the name and length of the code from the same store values as the field, so the
 * explanation changes with the card type. For a type with a CID, it speaks of a 4 digit code.
 */
const SecurityCodeHint = observer(function SecurityCodeHint() {
  const { cardCVVLabel, cardCVVLength } = usePayment().creditCardInfo;
  return (
    <PopoverWrapper
      placement={useIsPhoneApp() ? "right" : "bottom"}
      popoverBackgroundColor="addCreditDebitCardTooltipBgColor"
      popoverContent={`The ${cardCVVLabel} number is a ${cardCVVLength} digit security code usually located on the back of your card.`}
      popoverTextColor="addCreditDebitCardTooltipTextColor"
      triggerElement={<BrandIcon height={16} iconName="add-card-cvv-right-icon" width={16} />}
    />
  );
});
