import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import ApiServices from "vornix/api/api-services";
import { useStore } from "vornix/core/use-store";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Checkbox } from "vornix/ui/form/checkbox";
import {
  FloatingLabelInput,
  type FloatingLabelInputProps,
} from "vornix/widgets/inputs/floating-label-input";
import { KeyboardHidingArea } from "vornix/widgets/inputs/keyboard-hiding-area";
import { lazyComponent } from "vornix/widgets/layout/lazy-component";
import { GiftCardButtons } from "./gift-card-buttons";
import { GiftCardPinInputRightElement } from "./gift-card-pin-input-right-element";
import { useGiftCardEntry } from "./use-gift-card-entry";

const ReCaptcha = lazyComponent(
  async () => (await import("vornix/widgets/re-captcha/re-captcha")).default,
);

const saveLabel = "Save for future use";

interface GiftCardFormProps {
  fromCheckout: boolean;
  onClose: () => void;
}

/** Don't clear the fields on mount: resizing the site's window can mount this component again. */
export const GiftCardForm = observer(function GiftCardForm(props: GiftCardFormProps) {
  const { fromCheckout, onClose } = props;
  const payment = usePayment();
  const { user } = useStore();
  const { giftCardInfo: form, isGiftCardPinFeatureEnable: hasPin } = payment;
  const [isPinShown, setIsPinShown] = useState(false);
  const entry = useGiftCardEntry(fromCheckout, onClose);

  // Also clears the balance, which belongs to the previous number.
  const change = (typed: Partial<Pick<typeof form, "gcNumber" | "giftCardPin">>) =>
    runInAction(() => Object.assign(form, typed, { gcBalance: null }));
  const canSave = fromCheckout && user.isLoggedIn && payment.canAddGiftCard;
  return (
    <KeyboardHidingArea pb={4} pt={6} px={5}>
      <VStack space={5}>
        {hasPin && <Problem isCentred text={form.giftCardNumberAndPinErrorMessage} />}
        <VStack>
          <Field
            accessibilityLabel={t(
              "accessibility.input.add_gift_card_actionsheet_gift_card_number_input_field",
              "enter gift card number",
            )}
            autoFocus
            isInvalid={Boolean(form.errorMessage)}
            label={t("text.paymentoptions.giftcard.gcNumberLabel", "Gift Card Number*")}
            maxLength={form.maxLength}
            onChangeText={(number) => change({ gcNumber: number })}
            value={form.gcNumber}
          />
          <Problem text={form.errorMessage} />
        </VStack>
        {hasPin && (
          <VStack>
            <Field
              accessibilityLabel={t(
                "accessibility.input.add_gift_card_actionsheet_gift_card_pin_input_field",
                "Enter gift card pin",
              )}
              InputRightElement={
                <GiftCardPinInputRightElement
                  handleShowPin={() => setIsPinShown((wasShown) => !wasShown)}
                  showPin={isPinShown}
                />
              }
              isInvalid={Boolean(form.giftCardPinErrorMessage)}
              label={t("text.paymentoptions.giftcard.gcPinLabel", "4-Digit PIN")}
              maxLength={form.giftCardPinMaxLength}
              onChangeText={(pin) => change({ giftCardPin: pin })}
              type={isPinShown ? "text" : "password"}
              value={form.giftCardPin}
            />
            <Problem text={form.giftCardPinErrorMessage} />
          </VStack>
        )}
        {(form.gcBalance ?? 0) > 0 && (
          <Text py={0} variant="myAccount_add_gift_card_action_sheet_available_balance_text">
            {"Available Balance: "}
            <Text color="paymentOptions_giftCard_balanceAmountColor" fontWeight={600}>
              {`$${form.gcBalance?.toFixed(2)}`}
            </Text>
          </Text>
        )}
        {canSave && (
          <Checkbox
            _text={{ variant: "myAccount_ad_gift_card_action_sheet_save_for_future_use_text" }}
            isChecked={form.saveGiftCardToProfile}
            onChange={(isSaved) => {
              form.saveGiftCardToProfile = isSaved;
            }}
            variant="myAccount_checkbox_color"
          >
            {saveLabel}
          </Checkbox>
        )}
        <GiftCardButtons {...entry} />
      </VStack>
      <ReCaptcha
        {...entry.challenge}
        baseURL={ApiServices.Config.getDefaultAPIPrefix() ?? ""}
        siteKey={payment.giftCardRecaptchaSiteKey ?? ""}
      />
    </KeyboardHidingArea>
  );
});

const Field = (props: FloatingLabelInputProps) => (
  <FloatingLabelInput
    autoComplete="off"
    borderColor="role.muted"
    keyboardType="number-pad"
    returnKeyType="done"
    variant="underlined"
    {...props}
  />
);

const Problem = ({ text, isCentred }: { text: string; isCentred?: boolean }) =>
  text ? (
    <Text
      accessibilityLiveRegion="polite"
      mb={0}
      mt={isCentred ? 0 : 1}
      my={isCentred ? 0 : undefined}
      textAlign={isCentred ? "center" : undefined}
      variant="myAccount_add_gift_card_action_sheet_error_message"
    >
      {text}
    </Text>
  ) : null;
