import { observer } from "mobx-react-lite";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { calculateDistance } from "vornix/foundation/location";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { SvgWithCenteredText } from "vornix/widgets/small/svg-with-centered-text";
import { CallToOrder } from "../card/call-to-order";
import { addressLine, addressLines } from "../card/restaurant-address";
import { callRestaurant } from "../card/restaurant-card";
import { hasFurtherButtons, OutletButtons, type OutletButtonsProps } from "./outlet-buttons";

interface OutletLocationItemProps extends Omit<OutletButtonsProps, "isSelectable"> {
  /** The restaurant's number in the list, from 1. */
  count: number;
  active?: boolean;
  /** If set, the row also shows the restaurant's pin. */
  onTap?: () => void;
  fromHeader?: boolean;
  isFromPreferredLocation?: boolean;
  noFilteringByTogo?: boolean;
}

const label = (name: string, text: string, value: unknown) =>
  t(`accessibility.text.preferred_location_outlet_location_item_${name}`, text, [value]);

/** The row of a restaurant on a screen to choose one. */
export const OutletLocationItem = observer(function OutletLocationItem(
  props: OutletLocationItemProps,
) {
  const { item, onTap, active, isFromPreferredLocation, noFilteringByTogo } = props;
  const root = useStore();
  const { resturantSelectedForChangeNumber } = useMenuList().orderSettingsModel;
  const { features } = item;
  const isForOrder = !noFilteringByTogo && !isFromPreferredLocation;
  const isMenuOnly = props.fromHeader || !resturantSelectedForChangeNumber;
  const isSelectable = isFromPreferredLocation
    ? features?.allowPreferredLocation
    : features?.onlineTogoEnabled || !isMenuOnly;
  // A single button fits beside the address.
  const isBeside = !isForOrder && !hasFurtherButtons({ ...props, isSelectable });
  return (
    <Pressable
      accessible={false}
      bg={active ? "background.100" : "locationCardBg"}
      flexDirection="row"
      onPress={onTap && (() => onTap())}
    >
      {onTap && <PinColumn {...props} />}
      <Box
        borderBottomWidth={1}
        borderColor="background.300"
        flex={1}
        ml={onTap ? 0 : 5}
        pr={4}
        py={4}
      >
        <Box
          alignItems={isBeside ? "center" : undefined}
          flexDirection={isBeside ? "row" : "column"}
        >
          <Box flexShrink={1} flexGrow={isForOrder ? 0 : 1} pr={2}>
            <Text
              accessibilityLabel={label(
                "restaurant_name",
                `restaurant name: ${item.restaurantName}`,
                item.restaurantName,
              )}
              color={isForOrder ? "themeGrey" : "outletLocationRestText"}
              fontWeight={500}
            >
              {item.restaurantName}
            </Text>
            <Text
              accessibilityLabel={label(
                "restaurant_address",
                `restaurant address : ${addressLine(item)}`,
                addressLine(item),
              )}
              fontSize={12}
              fontWeight={300}
              lineHeight={17}
              mt={1}
            >
              {addressLines(item).join("\n")}
            </Text>
          </Box>
          <Box mt={isBeside ? 0 : 3}>
            <OutletButtons {...props} isForOrder={isForOrder} isSelectable={isSelectable} />
          </Box>
        </Box>
        {!features?.onlineTogoEnabled && features?.showCallToLocationMsg && (
          <CallToOrder color="primary.100" onPress={() => callRestaurant(root, item)} />
        )}
      </Box>
    </Pressable>
  );
});

function PinColumn({ count, item }: { count: number; item: ListedRestaurant }) {
  const distance = calculateDistance(Number(item.mapBoxDistance));
  return (
    <Box alignItems="center" pt={4} width="15%">
      <SvgWithCenteredText
        accessibilityLabel={label(
          "restaurant_position_count",
          `restaurant position : ${count} `,
          count,
        )}
        accessible
        fontSize={12}
        height="23px"
        iconName="store-location-pin"
        pb={1}
        textColor="outletLocationItemIconText"
        textData={String(count)}
        width="19px"
      />
      {Boolean(distance) && (
        <Text
          accessibilityLabel={label(
            "map_box_distance",
            `restaurant distance : ${distance}`,
            distance,
          )}
          fontSize={12}
          mt={1}
          textAlign="center"
        >
          {distance}
        </Text>
      )}
    </Box>
  );
}
