import type { ReactNode } from "react";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import { Divider } from "vornix/ui/elements/divider";
import { HStack, Stack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Address, hasNumber, OpeningLabel, PhoneNumber } from "../../page/info/restaurant-info";
import { RestaurantPicture } from "../../page/info/restaurant-picture";
import { ExploreLink } from "./explore-link";

interface WideInfoProps {
  restaurant: RestaurantDetails;
  /** Puts the phone number below the address. */
  hideWaitlistSection: boolean;
  star: ReactNode;
}

/** The restaurant's picture, name, address and phone number, for wide windows. */
export function WideInfo({ restaurant, hideWaitlistSection, star }: WideInfoProps) {
  return (
    <VStack px={{ base: 5, lg: 8 }} py={6} space={4}>
      <HStack space={5}>
        <RestaurantPicture url={restaurant.restaurantImage?.largeImage?.url} />
        <VStack alignItems="flex-start" flex={1}>
          {star}
          <Text
            aria-level={1}
            role="heading"
            textAlign="left"
            variant="restaurantDetails_RestInfo_TitleText"
          >
            {restaurant.restaurantName}
          </Text>
          <ExploreLink />
          <OpeningLabel restaurant={restaurant} />
        </VStack>
      </HStack>
      <Stack
        alignItems={hideWaitlistSection ? "flex-start" : "center"}
        direction={hideWaitlistSection ? "column" : "row"}
        space={4}
      >
        <Address restaurant={restaurant} />
        {hideWaitlistSection || !hasNumber(restaurant.phoneNumber) ? null : (
          <Divider
            alignSelf="center"
            bg="restaurantDetailsDividerColor"
            height="32px"
            orientation="vertical"
          />
        )}
        <PhoneNumber restaurant={restaurant} />
      </Stack>
    </VStack>
  );
}
