import { useWindowDimensions } from "react-native";
import type { sisterClubs } from "vornix/core/account/sister-clubs";
import { t } from "vornix/foundation/texts";
import { Divider } from "vornix/ui/elements/divider";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Checkbox } from "vornix/ui/form/checkbox";
import { ClubBoxes } from "vornix/widgets/inputs/club-boxes";
import { ArrowIcon } from "vornix/widgets/small/arrow-icon";
import type { ClubChoice } from "./use-club-choice";

export type SisterClub = ReturnType<typeof sisterClubs>[number];

interface SisterClubsProps {
  choice: ClubChoice;
  sources: SisterClub[];
  /** True in the sign-up form, which has no button to open or close the list. */
  isInForm?: boolean;
}

/** The clubs of the group's other brands. */
export function SisterClubs({ choice, sources, isInForm = false }: SisterClubsProps) {
  const { clubs, setClubs, isListOpen, toggleList } = choice;
  const { width } = useWindowDimensions();
  const inRow = isInForm || width <= 1300 ? 2 : width <= 1600 ? 3 : 4;
  const names = sources.map(({ clubName }) => clubName);
  return (
    <VStack space={3}>
      <Divider bg="orderConfirmationDivider" />
      <HStack alignItems="center" justifyContent="space-between" space={3}>
        <Checkbox
          flexShrink={1}
          isChecked={clubs.length === names.length}
          onChange={(isChecked) => setClubs(isChecked ? names : [])}
          value="offers"
        >
          <Text flexShrink={1} variant="confirmationEclubCheckboxText">
            {t("text.orderconf.elcub.otherbrand.msg")}
          </Text>
        </Checkbox>
        {!isInForm && (
          <Pressable
            accessibilityLabel={
              isListOpen
                ? t("accessibility.button.oc.join_eclub_menu_caret_icon_close", "close")
                : t("accessibility.button.oc.join_eclub_menu_caret_icon_open", "open")
            }
            alignItems="center"
            aria-expanded={isListOpen}
            boxSize="44px"
            justifyContent="center"
            my="-10px"
            onPress={toggleList}
          >
            <ArrowIcon
              direction={isListOpen ? "up" : "down"}
              height={16}
              stroke="role.heading"
              width={7}
            />
          </Pressable>
        )}
      </HStack>
      {isListOpen && (
        <ClubBoxes chosen={clubs} inRow={inRow} onChange={setClubs} sources={sources} />
      )}
    </VStack>
  );
}
