import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useWindowDimensions } from "react-native";
import { useStore } from "vornix/core/use-store";
import { BrandRules } from "vornix/foundation/brand-rules";
import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { View } from "vornix/ui/elements/view";
import { Checkbox } from "vornix/ui/form/checkbox";
import { ClubBoxes } from "vornix/widgets/inputs/club-boxes";
import { publishChosenClubs } from "./publish-chosen-clubs";

interface JoinEclubRestaurantOptionsProps {
  /** Disables the clubs' own checkboxes, but not the one for all clubs. */
  disableReservation?: boolean;
}

/** Lets the guest join the clubs of the group's other brands. */
export const JoinEclubRestaurantOptions = observer(function JoinEclubRestaurantOptions(
  props: JoinEclubRestaurantOptionsProps,
) {
  const { common, user } = useStore();
  const { joinEclubModel: form } = user;
  const { secondarySignupSources: clubs, secondarySubscriptions: chosen } = form;
  const { width } = useWindowDimensions();
  const count = chosen.length;
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs again when `count` changes
  useEffect(() => publishChosenClubs(form.secondarySubscriptions), [form, count]);
  if (clubs.length === 0) return null;

  const rules = new BrandRules(common.appAttributes?.concept?.conceptCode);
  const areTogether = rules.joinsSisterClubsTogether();
  const choose = (names: string[]) => {
    form.setSecondarySubscriptions = names;
  };
  return (
    <VStack space={3}>
      <Checkbox
        alignItems="flex-start"
        isChecked={areTogether ? count > 0 : count === clubs.length}
        onChange={(areWanted) => choose(areWanted ? clubs.map(({ clubName }) => clubName) : [])}
        value="all"
      >
        <Text flexShrink={1} variant="eclubSecondarySubsCheckbox">
          {t(
            "text.joineclub.secondary_subscriptions_msg",
            "Send me special offers and news from all the Korvel family of restaurants.",
          )}
        </Text>
      </Checkbox>
      {areTogether ? null : (
        <View px={4} py={2} variant="confirmationCardLayout">
          <ClubBoxes
            chosen={chosen}
            inRow={width > 1600 ? 4 : width > 1150 ? 3 : 2}
            isDisabled={props.disableReservation}
            onChange={choose}
            sources={clubs}
          />
        </View>
      )}
    </VStack>
  );
});
