import { t } from "vornix/foundation/texts";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { privacyPage, termsPage } from "./legal-pages";
import { PageLink } from "./page-link";

const plain = {
  color: "mobileResetPasswordText",
  fontSize: 12,
  lineHeight: 5,
  textAlign: "center",
} as const;
const link = { ...plain, color: "mobileAuthFooterActiveText" } as const;

/** Links to the legal pages. `button` is the label of the button that submits the form. */
export const AgreementLine = ({ button }: { button: string }) => (
  <HStack flexWrap="wrap" justifyContent="center">
    <Text {...plain}>{`By clicking on "${button}" you agree to the `}</Text>
    <PageLink
      accessibilityLabel={t(
        "accessibility.button.create_account_legal_notices_link",
        "Legal Notices",
      )}
      address={termsPage}
      text="Legal Notices."
      {...link}
    />
    <Text {...plain}>{" Check our "}</Text>
    <PageLink
      accessibilityLabel={t(
        "accessibility.button.create_account_privacy_policy_link",
        "Privacy Policy",
      )}
      address={privacyPage}
      text="Privacy Policy"
      {...link}
    />
    <Text {...plain}>{" for more info."}</Text>
  </HStack>
);
