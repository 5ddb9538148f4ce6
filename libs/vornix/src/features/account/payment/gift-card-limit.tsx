import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { AppModal } from "vornix/widgets/dialogs/app-modal";

/** The dialog with the message that the account has its maximum of gift cards. */
export const GiftCardLimit = ({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) => (
  <AppModal displayModal={isOpen} maxW={{ md: 370 }}>
    <VStack p={6} space={6}>
      <Text variant="myAccount_paymentOptions_giftCards_addLimitMessage">
        {t(
          "text.myaccount.paymentOptions.giftCards.limitMsg",
          "You've reached your maximum of saved gift cards. Please remove at least one to add more",
        )}
      </Text>
      <Button bg="secondary.300" onPress={onClose}>
        OK
      </Button>
    </VStack>
  </AppModal>
);
