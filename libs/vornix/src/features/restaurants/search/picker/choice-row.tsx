import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { restaurantPath } from "../../restaurant-path";
import { PageLink } from "../card/page-link";
import { addressLines } from "../card/restaurant-address";

interface ChoiceRowProps {
  restaurant: ListedRestaurant;
  openPage: () => void;
  select: () => void;
}

export const isOfPartner = ({ restaurantNumber }: ListedRestaurant) =>
  String(restaurantNumber).startsWith("93");

const selectLabel = () => t("reservation_cta_location.select", "SELECT");

/** A restaurant in the picker, with its select button. */
export const ChoiceRow = ({ restaurant, openPage, select }: ChoiceRowProps) => (
  <HStack space={3} variant="reservationLocationItemHStack">
    <Box flex={1}>
      <PageLink
        alignSelf="flex-start"
        onPress={openPage}
        path={restaurantPath(restaurant)}
        role="link"
      >
        <Text color="outletLocationRestText" fontSize={16} fontWeight={500}>
          {restaurant.restaurantName}
        </Text>
      </PageLink>
      <Text mt={1} variant="reservtionPredferedLocationCardAddress">
        {addressLines(restaurant).join("\n")}
      </Text>
    </Box>
    <Pressable
      accessibilityLabel={`${selectLabel()} ${restaurant.restaurantName}`}
      alignSelf="center"
      minHeight="44px"
      onPress={select}
      px={6}
      variant="reservationLocationSelectionBtn"
    >
      <Text
        color="outletLocationItemButtonText"
        textTransform="uppercase"
        variant="reservationLocationSelectCTAText"
      >
        {selectLabel()}
      </Text>
    </Pressable>
  </HStack>
);
