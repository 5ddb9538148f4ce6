import { DesignToken } from "vornix/widgets/kv/design-token";
import { KVBackgroundContainer } from "vornix/widgets/kv/kv-background-container";
import { KVButton } from "vornix/widgets/kv/kv-button";
import { KVSpacer } from "vornix/widgets/kv/kv-spacer";
import { KVText } from "vornix/widgets/kv/kv-text";

/** Shown in place of a missing receipt, for example after a reload. */
export const NoReceipt = () => (
  <KVBackgroundContainer
    color={DesignToken.color.WhiteFill}
    halign="center"
    px={5}
    py={{ base: 8, lg: 16 }}
  >
    <KVText.Heading2 aria-level={1} textAlign="center">
      This receipt is closed
    </KVText.Heading2>
    <KVSpacer size="md" />
    <KVText.TextLDark textAlign="center">Please look it up again to see it.</KVText.TextLDark>
    <KVSpacer size="xl" />
    <KVButton.Solid href="/receipt" size="large">
      RECEIPT LOOKUP
    </KVButton.Solid>
  </KVBackgroundContainer>
);
