import { nameOfClub } from "vornix/core/account/sister-clubs";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Checkbox } from "vornix/ui/form/checkbox";
import { BrandImage } from "../brand/brand-image";
import { useBrandPicture } from "../brand/use-brand-picture";

export interface Club {
  clubName: string;
  /** Such as "mallow-club". */
  imageName?: string;
}

interface ClubBoxesProps {
  sources: readonly Club[];
  /** The names of the chosen clubs. */
  chosen: readonly string[];
  onChange: (chosen: string[]) => void;
  inRow: number;
  isDisabled?: boolean;
}

/** Checkboxes for the e-mail clubs of the group's brands. */
export function ClubBoxes({ sources, chosen, onChange, inRow, isDisabled }: ClubBoxesProps) {
  const toggle = (clubName: string, isWanted: boolean) =>
    onChange(isWanted ? [...chosen, clubName] : chosen.filter((club) => club !== clubName));
  return (
    <HStack flexWrap="wrap">
      {sources.map((club) => (
        <Box key={club.clubName} pr={2} py={2} width={`${100 / inRow}%`}>
          <Checkbox
            accessibilityLabel={nameOfClub(club)}
            isChecked={chosen.includes(club.clubName)}
            isDisabled={isDisabled}
            onChange={(isWanted) => toggle(club.clubName, isWanted)}
            value="offers"
          >
            <ClubLogo {...club} />
          </Checkbox>
        </Box>
      ))}
    </HStack>
  );
}

/** Shows the club's name if the club's picture is missing. */
function ClubLogo(club: Club) {
  const { imageName = "" } = club;
  if (!useBrandPicture(imageName)) {
    return <Text variant="confirmationEclubCheckboxText">{nameOfClub(club)}</Text>;
  }
  return (
    <BrandImage
      alt=""
      fileName={imageName}
      flexShrink={1}
      height="48px"
      resizeMode="contain"
      width="100px"
    />
  );
}
