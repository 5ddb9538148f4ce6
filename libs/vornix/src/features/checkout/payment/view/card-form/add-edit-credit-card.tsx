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
  /** Whether a new card is for the account or a payment. Undefined if a saved card is changed. */
  source?: CreditCardFlowSource;
  /** Closes the form on web pages. */
  closeSheet?: () => void;
  /** The index in `payment.creditCards` of the card being changed. */
  cardIndex?: number;
  scrollViewProps?: StyleRecord;
}

/** The complete card form with its buttons. */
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
    // The guest may have left the form meanwhile.
    if (!isMounted.current) return;
    // `navigation` closes this screen, even if a link has opened another one over it.
    if (isPhoneApp) (navigation ?? platformUtil).goBack();
    else closeSheet?.();
  };

  return (
    // Fills a screen. In a sheet, it is only as high as its content.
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

/** In the account, scrolls to the checkbox for the default card when it appears. */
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
