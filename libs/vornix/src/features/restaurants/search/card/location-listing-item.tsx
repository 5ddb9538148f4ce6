import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { WEB_LOCATION_SEARCH_THREE_TAB_NAMES } from "vornix/foundation/restaurant-constants";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { SvgWithCenteredText } from "vornix/widgets/small/svg-with-centered-text";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { useIsByState } from "../use-is-by-state";
import { ActionButtons } from "./action-buttons";
import { CallToOrder } from "./call-to-order";
import type { LocationListingItemProps } from "./card-props";
import { FavoriteStar } from "./favorite-star";
import { RestaurantHoursInfo } from "./hours/restaurant-hours-info";
import { OpeningStatus, WaitlistWindow } from "./opening-status";
import { SelectButton } from "./select-button";

/** A restaurant in a list: where it is, whether it is open, and what the guest can do there. */
export const LocationListingItem = observer(function LocationListingItem(
  props: LocationListingItemProps,
) {
  const { active, count = 0, isOnlineTogoSupported = true, onTap, thirdPartyToGo } = props;
  const isByState = useIsByState();
  const isCalled =
    !props.onSelect && !isOnlineTogoSupported && !thirdPartyToGo && props.showCallToLocationMsg;
  return (
    <Pressable
      accessible={false}
      bg={
        active && !isByState
          ? "background.100"
          : {
              base: "locationsSearchPageLocationListItemBgColorMobile",
              md: "locationsSearchPageLocationListItemBgColor",
            }
      }
      flexDirection="row"
      onPress={() => onTap?.()}
      px={isByState ? 5 : { base: 4, md: 5 }}
      role="none"
      tabIndex={-1}
    >
      {count > 0 && !isByState && (
        <SvgWithCenteredText
          fontSize="xs"
          height="24px"
          iconName="location-pin"
          mr={3}
          mt={4}
          pb={1}
          textData={String(count)}
          width="20px"
        />
      )}
      <Box borderBottomWidth={1} borderColor="locationListItemBorder" flex={1} py={4}>
        <NameRow {...props} />
        <Address {...props} />
        <OpeningStatus {...props} />
        <WaitlistWindow {...props} />
        {props.onSelect ? <SelectButton {...props} /> : <ActionButtons {...props} />}
        {isCalled && <CallToOrder color="primary.100" onPress={props.onPhoneIconPress} />}
        {!isByState && !props.onSelect && props.showMoreRestInfoInSearch && (
          <RestaurantHoursInfo description={props.description} weeklyHours={props.weeklyHours} />
        )}
      </Box>
    </Pressable>
  );
});

function NameRow(props: LocationListingItemProps) {
  const { enableLocationDetail = true, goToRestaurant, name } = props;
  const hasStar =
    !props.onSelect && props.allowFavoriteLocation && !props.isComingSoon && !props.isInternational;
  return (
    <HStack alignItems="flex-start" justifyContent="space-between" space={2}>
      <TrackComp dataLinkInfo="navigate to RDP">
        <Pressable flexShrink={1} onPress={() => goToRestaurant?.()} role="link">
          <Text
            color={enableLocationDetail ? "locationListingItemHeadingInPage" : "themeGrey"}
            noOfLines={2}
            variant="locationListRestaurantName"
          >
            {name}
          </Text>
        </Pressable>
      </TrackComp>
      <HStack alignItems="center" space={2}>
        <Distance distance={props.distance} />
        {hasStar && <FavoriteStar {...props} />}
      </HStack>
    </HStack>
  );
}

/** Only from a guest who lets the app know where they are, and only among what is near. */
const Distance = observer(function Distance({
  distance,
}: Pick<LocationListingItemProps, "distance">) {
  const { user } = useStore();
  const { locationSearchTab } = useMenuList().orderSettingsModel;
  const isNearby = locationSearchTab === WEB_LOCATION_SEARCH_THREE_TAB_NAMES.NEARBY;
  const isByState = useIsByState();
  if (!distance || !user.foregroundLocationPermissionGranted || isByState || !isNearby) return null;
  return (
    <Text fontSize={{ base: "xs", md: "sm" }} fontWeight={300}>
      {distance}
    </Text>
  );
});

function Address({ address, addressTwo, goToRestaurant }: LocationListingItemProps) {
  return (
    <Pressable alignSelf="flex-start" mt={1} onPress={() => goToRestaurant?.()}>
      <Text
        color="locationSearchAddressColor"
        noOfLines={2}
        variant="locationListRestaurantDetails"
      >
        {address}
      </Text>
      {Boolean(addressTwo) && (
        <Text
          color="locationSearchAddressColor"
          fontSize={{ base: "xs", md: "sm" }}
          fontWeight={300}
          lineHeight={16}
          variant="locationListResturantAddressSecondLine"
        >
          {addressTwo}
        </Text>
      )}
    </Pressable>
  );
}
