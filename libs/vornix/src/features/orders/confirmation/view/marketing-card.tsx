import { Image } from "vornix/ui/elements/image";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { MarketingCard as Card } from "../brand-cards";
import { CardLayout } from "./card-layout";
import { CardTitle } from "./card-title";

/** A card with an offer of the brand. */
export const MarketingCard = (props: Card & { cardsLength: number }) => (
  <CardLayout overflow="hidden">
    <HStack>
      {props.imageFileName && (
        <Image
          alt={props.title}
          minHeight="120px"
          resizeMode="cover"
          source={{ uri: props.imageFileName }}
          width={{ base: "38%", lg: props.cardsLength === 1 ? "106px" : "170px" }}
        />
      )}
      <VStack flex={1} justifyContent="center" p={4} space={1}>
        <CardTitle variant="confirmationMarketingTitle">{props.title}</CardTitle>
        <Text variant="confirmationMarketingSubtitle">{props.desc}</Text>
      </VStack>
    </HStack>
  </CardLayout>
);
