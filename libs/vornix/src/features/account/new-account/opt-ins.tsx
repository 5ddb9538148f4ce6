/*
 * Hands the guest's e-mail address, the brand's concept code and the profile's further clubs to
 * `JoinEClub`, and puts the agreement for the submit button below it. As an observer, it redraws
 * when these values change in the store.
 */
import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { JoinEClub } from "vornix/features/orders/confirmation/view/invitations/join-eclub";
import { VStack } from "vornix/ui/elements/stack";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { AgreementLine } from "../agreement-line";

/** The choice of offers by e-mail, for guests who have signed up with a social account. */
export const OptIns = observer(function OptIns() {
  const isNarrow = useIsNarrow();
  const { common, user } = useStore();
  const { userProfile, userProfileModel } = user;
  // Has to be a list, as its length sets the padding below: 4 with one club or more, and 0 with
  // none, so that the box then adds no space of its own.
  const { secondarySignupSources: clubs } = userProfileModel;
  return (
    <VStack space={4}>
      <VStack
        bg={isNarrow ? "role.panel" : "role.card"}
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
      <AgreementLine button="Submit" />
    </VStack>
  );
});
