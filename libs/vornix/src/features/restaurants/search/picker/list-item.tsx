import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { restaurantPath } from "../../restaurant-path";
import { PageLink } from "../card/page-link";
import { addressLines } from "../card/restaurant-address";
import { showPage } from "../choose-restaurant";

interface ListItemProps {
  item: ListedRestaurant;
  onRestaurantSelect: (restaurant: ListedRestaurant) => void;
  isFromEclub?: boolean;
}

/** Opens the restaurant's own page, in place of the form that the picker belongs to. */
function openPage(root: Root, restaurant: ListedRestaurant) {
  const { reservation } = root;
  if (reservation) reservation.reservationModel.isChangeLocationModalOpen = false;
  showPage(root, restaurant);
}

/** These restaurants are run by others, who take no reservations through the app. */
const isOfPartner = ({ restaurantNumber }: ListedRestaurant) =>
  String(restaurantNumber).startsWith("93");

const selectLabel = () => t("reservation_cta_location.select", "SELECT");

/** A restaurant of the picker, with the button that chooses it. */
export function ListItem({ item, onRestaurantSelect, isFromEclub }: ListItemProps) {
  const root = useStore();
  const isFromContactUs = root.menuList?.orderSettingsModel.isFromContactUsPage;
  const isChosenHere = !isOfPartner(item) || isFromEclub || isFromContactUs;
  return (
    <HStack space={3} variant="reservationLocationItemHStack">
      <Box flex={1}>
        <PageLink
          alignSelf="flex-start"
          onPress={() => openPage(root, item)}
          path={restaurantPath(item)}
          role="link"
        >
          <Text color="outletLocationRestText" fontSize={16} fontWeight={500}>
            {item.restaurantName}
          </Text>
        </PageLink>
        <Text mt={1} variant="reservtionPredferedLocationCardAddress">
          {addressLines(item).join("\n")}
        </Text>
      </Box>
      <Pressable
        accessibilityLabel={`${selectLabel()} ${item.restaurantName}`}
        alignSelf="center"
        minHeight="44px"
        onPress={() => (isChosenHere ? onRestaurantSelect(item) : openPage(root, item))}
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
}
