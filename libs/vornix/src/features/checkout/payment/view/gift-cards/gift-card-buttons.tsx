import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { Pressable } from "vornix/ui/elements/pressable";
import { Spinner } from "vornix/ui/elements/spinner";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import type { GiftCardStep } from "./use-gift-card-entry";

interface GiftCardButtonsProps {
  begin: (step: GiftCardStep) => void;
  /** The step whose button shows the spinner. */
  step: GiftCardStep;
  isWorking: boolean;
}

const buttons = [
  {
    step: "check",
    label: "CHECK BALANCE",
    dataLinkInfo: "add new gift card|check balance cta",
    variant: "myAccount_paymentOptions_checkBalanceCTA",
    textVariant: "myAccount_add_gift_card_action_sheet_check_balance_text",
    spinnerVariant: "paymentOptions_addGiftCard_checkBalanceSpinner",
  },
  {
    step: "add",
    label: "ADD CARD",
    dataLinkInfo: "add new gift card|add cta",
    variant: "myAccount_paymentOptions_addGC_actionSheet_Add",
    textVariant: "myAccount_paymentOptions_AddGC_AS_AddText",
    spinnerVariant: "paymentOptions_addGiftCard_addCardSpinner",
  },
] as const;

/** The buttons that check the entered gift card's balance and add the card. */
export const GiftCardButtons = observer(function GiftCardButtons(props: GiftCardButtonsProps) {
  const { begin, step: lastStep, isWorking } = props;
  const isBusy = useStore().network.isBusy || isWorking;
  return (
    <HStack alignItems="center" space={3}>
      {buttons.map(({ step, label, dataLinkInfo, variant, textVariant, spinnerVariant }) => (
        <TrackComp dataLinkInfo={dataLinkInfo} key={step}>
          <Pressable
            alignItems="center"
            disabled={isBusy}
            height="52px"
            justifyContent="center"
            mx={0}
            my={0}
            onPress={() => begin(step)}
            opacity={isBusy ? 0.6 : 1}
            px={2}
            variant={variant}
          >
            {isBusy && step === lastStep ? (
              <Spinner my={0} variant={spinnerVariant} />
            ) : (
              <Text
                fontSize={16}
                fontWeight={400}
                mb={0}
                mt={0}
                textAlign="center"
                variant={textVariant}
              >
                {label}
              </Text>
            )}
          </Pressable>
        </TrackComp>
      ))}
    </HStack>
  );
});
