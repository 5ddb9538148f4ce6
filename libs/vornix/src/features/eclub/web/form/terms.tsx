import { publicLinks } from "vornix/api/public-links";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { LinkComp } from "vornix/widgets/tracking/link-comp";

/** A link that opens a new tab, so that the form keeps its input. */
const PageLink = ({ href, children }: { href: string; children: string }) => (
  <LinkComp href={href} target="_blank">
    <Text variant="eClub_TnCs_privacy_policy_text">{children}</Text>
  </LinkComp>
);

export const Terms = () => (
  <Box>
    <Text variant="eClub_TnCs_Text">
      {"By signing up you agree to the "}
      <PageLink href={publicLinks.legalNotices}>Terms and Conditions.</PageLink>
    </Text>
    <Text variant="eClub_TnCs_Text">
      {"Please review our "}
      <PageLink href={publicLinks.privacyPolicy}>Privacy Policy</PageLink>
      {" for more information."}
    </Text>
  </Box>
);
