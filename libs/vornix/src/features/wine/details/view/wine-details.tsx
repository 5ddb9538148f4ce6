import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { PlatformImage } from "vornix/widgets/media/platform-image";
import { type BottomCTA, WineListItem } from "../../list/view/wine-list-item";
import { BottomAddWineCTA } from "./bottom-add-wine-cta";
import type { ShownWine } from "./shown-wine";

interface WineDetailsProps {
  wine: ShownWine;
  bottomCTA?: BottomCTA;
}

/** A wine's page: facts, food pairings and similar wines. */
export function WineDetails({ wine, bottomCTA }: WineDetailsProps) {
  const { tastingNotes, winePairingCodes = [] } = wine;
  const [tradeUps] = useTradeUps(wine);
  return (
    <Box bg="homeScreenBackgroundColor" flex={1}>
      <ScrollView contentContainerStyle={{ paddingBottom: 32 }} flex={1}>
        <HStack alignItems="center" p={4} space={4}>
          <Box bg="background.100" height="114px" width="100px">
            <PlatformImage
              alt=""
              imageUri={wine.imageUrl}
              resizeMode="contain"
              style={{ height: 114, width: 100 }}
            />
          </Box>
          <Text
            color="role.heading"
            flex={1}
            fontSize={22}
            fontWeight={700}
            role="heading"
            variant="title"
          >
            {wine.name}
          </Text>
        </HStack>
        <Facts wine={wine} />
        {tastingNotes ? (
          <Section title="Details">
            <Text color="role.body" fontSize={15} lineHeight={22}>
              {tastingNotes}
            </Text>
          </Section>
        ) : null}
        {winePairingCodes.length > 0 && (
          <Section title="Pairs Well with">
            {winePairingCodes.map(({ winePairingCode, name }, index) => (
              <Box key={winePairingCode}>
                {index > 0 && <Divider bg="dividerBackgroundColor" />}
                <Text color="role.body" fontSize={15} py={2}>
                  {name}
                </Text>
              </Box>
            ))}
          </Section>
        )}
        {tradeUps.length > 0 && (
          <Box mt={6}>
            <Heading>Other wines you might enjoy</Heading>
            {tradeUps.map((other) => (
              <Box key={other.wineID}>
                <WineListItem wine={other} />
              </Box>
            ))}
          </Box>
        )}
      </ScrollView>
      {bottomCTA && <BottomAddWineCTA bottomCTA={bottomCTA} selectedwineDetails={wine} />}
    </Box>
  );
}

/** Searches once, on mount, for similar wines that cost more. */
function useTradeUps({ wineID, varietalName, vintage, countryName, ...wine }: ShownWine) {
  const { wineList } = useStore();
  return useState(
    () =>
      wineList?.getRelatedWineCategory(
        wineID,
        varietalName,
        vintage,
        countryName,
        wine.subregionName,
        wine.bottlePrice,
      ) ?? [],
  );
}

const Heading = ({ children }: { children: string }) => (
  <Text color="wineListingHeadingColor" fontSize={14} fontWeight={700} mb={1} px={4} role="heading">
    {children}
  </Text>
);

const Section = ({ title, children }: { title: string; children: React.ReactNode }) => (
  <Box mt={6}>
    <Heading>{title}</Heading>
    <Box px={4}>{children}</Box>
  </Box>
);

/** The known facts about the wine, in rows of three. */
function Facts({ wine }: { wine: ShownWine }) {
  const facts = [
    ["Varietal", wine.varietalName],
    ["Vintage", wine.vintage],
    ["Region", wine.countryName],
    ["Size", wine.bottleSize && `${wine.bottleSize}ml`],
    ["Price", wine.bottlePrice],
  ].filter(([, value]) => value);
  return (
    <HStack flexWrap="wrap" px={4}>
      {facts.map(([name, value]) => (
        <Box key={name} pr={3} py={2} width="33.3%">
          <Text color="wineListingHeadingColor" fontSize={14} fontWeight={700}>
            {name}
          </Text>
          <Text color="role.body" fontSize={15}>
            {value}
          </Text>
        </Box>
      ))}
    </HStack>
  );
}
