import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { VStack } from "vornix/ui/elements/stack";
import { ContactFields } from "./contact-fields";
import { DOB } from "./dob";
import { Headings } from "./join-eclub-head";
import { JoinEclubRestaurantOptions } from "./join-eclub-restaurant-options";
import { NewsText } from "./news-text";
import { PreferredLocation } from "./preferred-location";
import { Terms } from "./terms";

export const JoinEclubContainer = observer(function JoinEclubContainer() {
  const { user } = useStore();
  const guest = user.userProfile?.userId;
  // biome-ignore lint/correctness/useExhaustiveDependencies: fills the form again for each guest
  useEffect(() => user.populateJoinEclubModel(), [user, guest]);
  return (
    <>
      <Headings />
      <VStack space={6} variant="eClubSignUpBox">
        <ContactFields />
        <DOB />
        <PreferredLocation />
        {user.eClubHideSecondarySubscriptionSection ? null : <JoinEclubRestaurantOptions />}
        <Terms />
      </VStack>
      {user.showSMSSection ? <NewsText /> : null}
    </>
  );
});
