/*
 * Draws one restaurant as a row, with its name and address beside a select button. The row holds
 * no state and a press goes straight to the caller, so the same row serves the loading shell,
 * which passes no callback, and the live list, which does.
 */
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import { zipDeterminer } from "vornix/foundation/location";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { invisible } from "vornix/widgets/layout/invisible";

interface ListItemProps {
  item: RestaurantRecord;
  /** Without this callback, the button is invisible but keeps its space. */
  onPress?: () => void;
}

/** A restaurant with its select button. */
export function ListItem({ item, onPress }: ListItemProps) {
  // A record without contact details or an address gets an empty object, so reading the fields
  // below doesn't throw.
  const address = item.contactDetail?.address ?? {};
  const { street1, street2, city, stateCode } = address;
  // The same text opens the accessibility label, where the restaurant's name after it tells this
  // row's button from the others.
  const label = t("label.reservation.preferredlocation.selectbutton", "SELECT").toUpperCase();
  return (
    <HStack
      minWidth={{ md: "300px" }}
      space={3}
      variant="privateDiningLocationItemHStack"
      width={{ base: "100%", md: "calc(50vw - 180px)" }}
    >
      <Box flex={1}>
        <Text color="role.text" fontSize={16} fontWeight={500}>
          {item.restaurantName}
        </Text>
        <Text color="role.muted" fontSize="xs" fontWeight={300} mt={1}>
          {`${street1 ?? ""}${street2 ? ` ${street2}` : ""}\n${city || " "}, ${stateCode} ${zipDeterminer(address) ?? ""}`}
        </Text>
      </Box>
      <Pressable
        accessibilityLabel={`${label} ${item.restaurantName}`}
        onPress={onPress}
        style={onPress ? undefined : invisible}
        variant="privateDiningLocationSelectionBtn"
      >
        <Text color="white" fontSize="sm">
          {label}
        </Text>
      </Pressable>
    </HStack>
  );
}
