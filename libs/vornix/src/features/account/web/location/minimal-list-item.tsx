import type { GestureResponderEvent } from "react-native";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import {
  addressLine,
  addressLines,
} from "vornix/features/restaurants/search/card/restaurant-address";
import { calculateDistance } from "vornix/foundation/location";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Pressable } from "vornix/ui/elements/pressable";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useToken } from "vornix/ui/style/use-token";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface MinimalListItemProps {
  /** The restaurant's number in the list, which its pin shows. */
  count: number;
  active?: boolean;
  item: ListedRestaurant;
  onRestaurantSelect: (restaurant: ListedRestaurant) => void;
  onTap?: (event: GestureResponderEvent) => void;
}

/** Returns what a screen reader says for a part of the row. */
const accessibleText = (part: string, english: string, value: string | number) =>
  t(`accessibility.text.preferred_location_outlet_location_item_${part}`, `${english}${value}`, [
    value,
  ]);

/** A compact row of a list of restaurants. */
export function MinimalListItem(props: MinimalListItemProps) {
  const { count, active, item, onRestaurantSelect, onTap } = props;
  const cardColor = useToken<string>("colors", "minimalLocationCardBg");
  return (
    <Pressable
      accessible={false}
      bg={active ? "background.100" : cardColor ? "minimalLocationCardBg" : "locationCardBg"}
      cursor={onTap ? "pointer" : "default"}
      direction="row"
      onPress={onTap}
      px={4}
      py={3}
      space={3}
    >
      <Place count={count} miles={item.mapBoxDistance} />
      <Box
        borderBottomWidth={1}
        direction="row"
        flex={1}
        space={3}
        variant="minimalLocationListSelectBox"
      >
        <Box flex={1} pb={3}>
          <Text
            accessibilityLabel={accessibleText(
              "restaurant_name",
              "restaurant name: ",
              item.restaurantName,
            )}
            color="outletLocationRestText"
          >
            {item.restaurantName}
          </Text>
          <Text
            accessibilityLabel={accessibleText(
              "restaurant_address",
              "restaurant address : ",
              addressLine(item),
            )}
            fontSize={12}
            fontWeight={300}
          >
            {addressLines(item).join("\n")}
          </Text>
        </Box>
        <SelectButton item={item} onPress={() => onRestaurantSelect(item)} />
      </Box>
    </Pressable>
  );
}

function Place({ count, miles }: { count: number; miles?: number | null }) {
  const distance = calculateDistance(miles);
  return (
    <VStack alignItems="center" width="56px">
      <Center height="23px" width="19px">
        <BrandIcon alt="" height={23} iconName="store-location-pin" width={19} />
        <Text
          accessibilityLabel={accessibleText(
            "restaurant_position_count",
            "restaurant position : ",
            count,
          )}
          color="outletLocationItemIconText"
          fontSize={12}
          position="absolute"
        >
          {String(count)}
        </Text>
      </Center>
      {distance ? (
        <Text
          accessibilityLabel={accessibleText(
            "map_box_distance",
            "restaurant distance : ",
            distance,
          )}
          fontSize={12}
          textAlign="center"
        >
          {distance}
        </Text>
      ) : null}
    </VStack>
  );
}

function SelectButton({ item, onPress }: { item: ListedRestaurant; onPress: () => void }) {
  const { isFromContactUsPage, isFromLocationSearchPage } = useMenuList().orderSettingsModel;
  const isOffered =
    isFromLocationSearchPage || isFromContactUsPage || item.features?.allowPreferredLocation;
  return (
    <Pressable
      _disabled={{
        bg: "disableJoinWaitlistColor",
        borderColor: "disableJoinWaitlistColor",
        borderWidth: 1,
      }}
      accessibilityLabel={t(
        "accessibility.button.preferred_location_outlet_location_item_select_button",
        "select restaurant",
      )}
      alignSelf="center"
      isDisabled={!isOffered}
      justifyContent="center"
      minH="44px"
      onPress={onPress}
      px={4}
      variant="minimalLocationListSelectBtn"
    >
      <Text
        color="outletLocationItemButtonText"
        fontSize={12}
        fontWeight={500}
        textTransform="uppercase"
      >
        {"SELECT"}
      </Text>
    </Pressable>
  );
}
