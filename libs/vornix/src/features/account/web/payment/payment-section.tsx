import { BrandFooter } from "vornix/features/footer/brand-footer";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { PaymentOptions } from "../../payment/payment-options";
import { AddEditPaymentOptions } from "./add-edit-payment-options";

/**
 * The section of the saved cards. In wide windows, the page around it renders the footer and the
 * forms.
 */
export const PaymentSection = () => {
  const isNarrow = useIsNarrow();
  return (
    <Box flex={1}>
      {isNarrow ? null : (
        <Text aria-level={2} ml={4} mt={3} role="heading" variant="myAccount_paymentOptions_title">
          {t("text.myaccount.paymentoptions.title", "Payment options")}
        </Text>
      )}
      <PaymentOptions />
      {isNarrow ? <BrandFooter /> : null}
      {isNarrow ? <AddEditPaymentOptions /> : null}
    </Box>
  );
};
