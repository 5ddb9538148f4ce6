import { isSwitchedOn } from "vornix/foundation/switches";
import { hasText, t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

const linkKey = "restsearch.nwLocationsLink";

interface NewLocationsLinkProps {
  open: (path: string) => void;
}

/** The link to the brand's page of new restaurants. */
export function NewLocationsLink({ open }: NewLocationsLinkProps) {
  if (!isSwitchedOn(t("restsearch.showNewLocations", "")) || !hasText(linkKey)) return null;
  return (
    <HStack alignItems="center" bg="newLocationsBannerBg" flexWrap="wrap" justifyContent="center">
      <TrackComp dataLinkInfo="click here cta">
        <Pressable
          justifyContent="center"
          minHeight="44px"
          onPress={() => open(t(linkKey))}
          px={1}
          role="link"
        >
          <Text color="newLoctionsLinkText" fontSize={14} underline>
            {t("text.ls.nwLocationsLink_clickhere", "Click here")}
          </Text>
        </Pressable>
      </TrackComp>
      <Text color="newLoctionsLinkText" fontSize={14} fontWeight={300}>
        {t("text.ls.nwLocationsLinkText_toViewnwLoc", "to take a look at our new locations.")}
      </Text>
    </HStack>
  );
}
