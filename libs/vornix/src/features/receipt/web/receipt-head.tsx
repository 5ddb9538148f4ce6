import { DesignToken } from "vornix/widgets/kv/design-token";
import { KVBackgroundContainer } from "vornix/widgets/kv/kv-background-container";
import { KVSpacer } from "vornix/widgets/kv/kv-spacer";
import { KVText } from "vornix/widgets/kv/kv-text";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";

const heading = "receipt-portal-heading-section";

export const ReceiptHead = () => (
  <KVBackgroundContainer
    bgImage={{ mobile: heading, desktop: heading, alt: "heading section" }}
    color={DesignToken.color.DarkFill}
    halign="center"
    px={5}
    py={{ base: 8, lg: 16 }}
  >
    <KVText.Heading1 i18nKey="title.receiptPortal.pageTitle" textAlign="center">
      Receipt Lookup
    </KVText.Heading1>
    <KVSpacer size="xs" />
    <KVText.TextLDark i18nKey="text.receiptPortal.pageTitle_subText" textAlign="center">
      Receipts are available for the last 90 days
    </KVText.TextLDark>
  </KVBackgroundContainer>
);

export const ReceiptShell = () => (
  <>
    <ReceiptHead />
    <LoadingSpinner />
  </>
);
