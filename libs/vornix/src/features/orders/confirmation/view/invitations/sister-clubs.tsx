import { useWindowDimensions } from "react-native";
import type { sisterClubs } from "vornix/core/account/sister-clubs";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Checkbox } from "vornix/ui/form/checkbox";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { useBrandPicture } from "vornix/widgets/brand/use-brand-picture";
import { ArrowIcon } from "vornix/widgets/small/arrow-icon";
import type { ClubChoice } from "./use-club-choice";

export type SisterClub = ReturnType<typeof sisterClubs>[number];

interface SisterClubsProps {
  choice: ClubChoice;
  sources: SisterClub[];
  /** In the form of a new account, the list neither opens nor closes. */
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
        <HStack flexWrap="wrap">
          {sources.map(({ clubName, imageName }) => (
            <Box key={clubName} py={2} width={`${100 / inRow}%`}>
              <Checkbox
                accessibilityLabel={nameOf(clubName)}
                isChecked={clubs.includes(clubName)}
                onChange={(isChecked) =>
                  setClubs(
                    isChecked ? [...clubs, clubName] : clubs.filter((club) => club !== clubName),
                  )
                }
                value="offers"
              >
                <ClubLogo clubName={clubName} imageName={imageName} />
              </Checkbox>
            </Box>
          ))}
        </HStack>
      )}
    </VStack>
  );
}

/** "general-mallow-logo" is the club "mallow". */
const nameOf = (clubName: string) => clubName.replace(/^general-|-+logo$/gi, "");

/** A club without a picture is told by its name. */
function ClubLogo({ clubName, imageName = "" }: SisterClub) {
  if (!useBrandPicture(imageName)) {
    return <Text variant="confirmationEclubCheckboxText">{nameOf(clubName)}</Text>;
  }
  return <BrandImage alt="" fileName={imageName} height="56px" resizeMode="contain" width="48px" />;
}
