import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { ContactFields } from "./contact-fields";
import { DOB } from "./dob";
import { JoinEclubRestaurantOptions } from "./join-eclub-restaurant-options";
import { NewsText } from "./news-text";
import { PreferredLocation } from "./preferred-location";
import { Terms } from "./terms";

/** The form by which guests join the eClub, and the way to join it by text message. */
export const JoinEclubContainer = observer(function JoinEclubContainer() {
  const { user } = useStore();
  const guest = user.userProfile?.userId;
  // biome-ignore lint/correctness/useExhaustiveDependencies: again for each guest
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

const Headings = () => {
  const secondary = t("text.eclub.join_eclub_heading_secondary", "");
  return (
    <VStack alignItems="center" px={5} py={{ base: 8, md: 12 }}>
      <Text aria-level={1} role="heading" variant="joinEClubHeading">
        {t("text.eclub.join_eclub_heading", "Join our eClub Family")}
      </Text>
      {secondary ? <Text variant="joinEClubHeadingSecondary">{secondary}</Text> : null}
      <Text variant="joinEClubSubHeading">
        {t(
          "text.eclub.join_eclub_subHeading",
          "Get the latest news, receive eClub exclusives and more!",
        )}
      </Text>
    </VStack>
  );
};
