import { NavigationContext } from "@react-navigation/native";
import { reaction } from "mobx";
import { observer } from "mobx-react-lite";
import { use, useEffect, useRef, useState } from "react";
import type { ScrollView as NativeScrollView } from "react-native";
import { useStore } from "vornix/core/use-store";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { CreditCardFlowSource } from "vornix/foundation/card-form";
import { Box } from "vornix/ui/elements/box";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { VStack } from "vornix/ui/elements/stack";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { useIsMounted } from "vornix/widgets/hooks/use-is-mounted";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { ScrollTargets, useScrollTargets } from "vornix/widgets/scrollers/scroll-targets";
import { AddEditCreditCardButton } from "../card-buttons/add-edit-credit-card-button";
import { firstInvalidField } from "../payment-problem";
import { AddressDetails } from "./address-details";
import { CardDetails } from "./card-details";
import { ConsentArea } from "./consent-area";
import { SecurityBanner } from "./security-banner";

interface AddEditCreditCardProps {
  /** Where a new card was asked for; nothing while a saved one is changed. */
  source?: CreditCardFlowSource;
  /** Of the sheet around the form on the web site. */
  closeSheet?: () => void;
  /** The place of the card being changed among `payment.creditCards`. */
  cardIndex?: number;
  scrollViewProps?: StyleRecord;
}

/** The whole form for a card, with the buttons that finish it. */
export const AddEditCreditCard = observer(function AddEditCreditCard(
  props: AddEditCreditCardProps,
) {
  const { source, closeSheet, cardIndex, scrollViewProps } = props;
  const payment = usePayment();
  const { platformUtil } = useStore();
  const isPhoneApp = useIsPhoneApp();
  const scrollRef = useRef<NativeScrollView>(null);
  const targets = useScrollTargets(scrollRef);
  const [presses, setPresses] = useState(0);
  const part = { isSubmitClicked: presses > 0 || payment.ccFormSubmitted };

  useEffect(() => {
    const field = presses > 0 && firstInvalidField(payment.creditCardInfo);
    if (field) targets.scrollTo(field);
  }, [payment, presses, targets]);
  useShowDefaultBox(source, scrollRef);

  const isMounted = useIsMounted();
  const navigation = use(NavigationContext);
  const leave = () => {
    // The card may be saved after the guest has left; nothing more must be left then.
    if (!isMounted.current) return;
    // Nor the screen that a link has opened over this one.
    if (isPhoneApp) (navigation ?? platformUtil).goBack();
    else closeSheet?.();
  };

  return (
    // Fills a screen, and is as high as it needs to be in a sheet.
    <Box flexGrow={1} flexShrink={1}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        ref={scrollRef}
        showsVerticalScrollIndicator={false}
        {...scrollViewProps}
      >
        <ScrollTargets value={targets}>
          <VStack px={5} py={5} space={5} variant="myAccount_add_edit_credit_card_wrapper">
            <SecurityBanner />
            <CardDetails {...part} />
            <AddressDetails {...part} />
            <ConsentArea source={source} />
          </VStack>
        </ScrollTargets>
      </ScrollView>
      <AddEditCreditCardButton
        cardIndex={cardIndex}
        closeSheet={closeSheet}
        handleIsAddUpdateClicked={() => setPresses((count) => count + 1)}
        navigateBack={leave}
        source={source}
      />
    </Box>
  );
});

/** Ticking the box by which a card is kept brings in another one beneath it. */
function useShowDefaultBox(
  source: CreditCardFlowSource | undefined,
  scrollRef: React.RefObject<NativeScrollView | null>,
) {
  const { creditCardInfo: card } = usePayment();
  useEffect(() => {
    if (source !== CreditCardFlowSource.USER_PROFILE) return;
    let drawing: ReturnType<typeof setTimeout>;
    const stop = reaction(
      () => card.saveCreditCard && !card.isEditingCreditCard,
      (isSaved) => {
        if (!isSaved) return;
        drawing = setTimeout(() => scrollRef.current?.scrollToEnd({ animated: true }), 50);
      },
    );
    return () => {
      stop();
      clearTimeout(drawing);
    };
  }, [card, scrollRef, source]);
}
