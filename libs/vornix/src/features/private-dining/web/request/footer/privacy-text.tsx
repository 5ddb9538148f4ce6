/*
 * Renders the privacy sentence, whose underlined part is a link; the footer, the page and its
 * shell share it.
 */
import { Text } from "vornix/ui/elements/text";
import { LinkComp } from "vornix/widgets/tracking/link-comp";

export const PrivacyText = () => (
  <Text color="role.muted" fontSize="xs">
    To learn more, see our{" "}
    <LinkComp href="/privacy-policy/">
      <Text color="role.muted" fontSize="xs" underline>
        Privacy Notice/Your California Privacy Rights.
      </Text>
    </LinkComp>
  </Text>
);
