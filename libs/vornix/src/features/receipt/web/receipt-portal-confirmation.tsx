import { KVButton } from "vornix/widgets/kv/kv-button";
import { KVConfirmation } from "vornix/widgets/kv/kv-confirmation";
import { KVSpacer } from "vornix/widgets/kv/kv-spacer";
import { KVText } from "vornix/widgets/kv/kv-text";

const keys = "text.receiptPortal_confirmation";

/** Confirms that a receipt was sent by e-mail. The site has no route for this page. */
export const ReceiptPortalConfirmation = () => (
  <KVConfirmation name="receipt-portal-confirmation">
    <KVText.Heading1 i18nKey={`${keys}.receipt_sent`} textAlign="center">
      Receipt Sent!
    </KVText.Heading1>
    <KVSpacer size="sm" />
    <KVText.TextLDark i18nKey={`${keys}.receipt_sent_to`} textAlign="center">
      The receipt has been sent to
    </KVText.TextLDark>
    <KVText.SubTitle textAlign="center">guest@example.com</KVText.SubTitle>
    <KVSpacer size="xl" />
    <KVButton.Outline
      href="/home"
      i18nKey="label.receiptPortal_confirmation.backHome_cta"
      size="large"
      width={{ base: "100%", lg: "auto" }}
    >
      BACK TO HOME
    </KVButton.Outline>
  </KVConfirmation>
);
