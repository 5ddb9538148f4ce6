import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { JoinEClub } from "vornix/features/orders/confirmation/view/invitations/join-eclub";
import { t } from "vornix/foundation/texts";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { privacyPage, termsPage } from "../legal-pages";
import { PageLink } from "../page-link";

const plain = { color: "role.body", fontSize: 12, lineHeight: 5 } as const;
const link = { ...plain, color: "caPrefLocationChangeCTA" } as const;

/** Offers by e-mail, for guests whose account came through a social network. */
export const OptIns = observer(function OptIns() {
  const { common, isMobile, user } = useStore();
  const { userProfile, userProfileModel } = user;
  const { secondarySignupSources: clubs } = userProfileModel;
  return (
    <VStack space={4}>
      <VStack
        bg={isMobile ? "role.panel" : "role.card"}
        p={clubs.length ? 4 : 0}
        radiusValue={12}
        variant="borderRadiusValue"
      >
        <JoinEClub
          currentConceptCode={common.appAttributes?.concept?.conceptCode}
          customerEmail={userProfile?.login}
          isCreateAccountFlow
          secondarySources={clubs}
        />
      </VStack>
      <HStack flexWrap="wrap" justifyContent="center">
        <Text {...plain}>{'By clicking on "Submit" you agree to the '}</Text>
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
    </VStack>
  );
});
