import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { WEB_LOCATION_SEARCH_THREE_TAB_NAMES } from "vornix/foundation/restaurant-constants";
import { Box } from "vornix/ui/elements/box";
import type { PressableProps } from "vornix/ui/elements/create-pressable";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { SvgWithCenteredText } from "vornix/widgets/small/svg-with-centered-text";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { useIsBrief } from "../use-is-brief";
import { useIsByState } from "../use-is-by-state";
import { ActionButtons } from "./action-buttons";
import { CallToOrder } from "./call-to-order";
import type { LocationListingItemProps } from "./card-props";
import { FavoriteStar } from "./favorite-star";
import { RestaurantHoursInfo } from "./hours/restaurant-hours-info";
import { OpeningStatus, WaitlistWindow } from "./opening-status";
import { PageLink } from "./page-link";
import { RestaurantAddress, RestaurantName } from "./place-texts";
import { SelectButton } from "./select-button";

/** The card of a restaurant in a list. */
export const LocationListingItem = observer(function LocationListingItem(
  props: LocationListingItemProps,
) {
  const { active, count = 0, isOnlineTogoSupported = true, onTap, thirdPartyToGo } = props;
  const isByState = useIsByState();
  const isBrief = useIsBrief();
  const isNarrow = useIsNarrow();
  const isCalled =
    !props.onSelect && !isOnlineTogoSupported && !thirdPartyToGo && props.showCallToLocationMsg;
  const place = (
    <>
      <NameRow {...props} />
      <Address {...props} />
    </>
  );
  const buttons = props.onSelect ? <SelectButton {...props} /> : <ActionButtons {...props} />;
  return (
    <Pressable
      accessible={false}
      bg={
        active && !isByState
          ? "background.100"
          : isBrief
            ? "locationCardBg"
            : {
                base: "locationsSearchPageLocationListItemBgColorMobile",
                md: "locationsSearchPageLocationListItemBgColor",
              }
      }
      flexDirection="row"
      onPress={() => onTap?.()}
      px={isByState ? 5 : { base: 4, md: 5 }}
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
      <Box
        borderBottomWidth={props.isBoxed ? 0 : 1}
        borderColor="locationListItemBorder"
        flex={1}
        py={4}
      >
        {isBrief && isByState && !isNarrow ? (
          <HStack>
            <Box flex={1}>{place}</Box>
            <Box width="320px">{buttons}</Box>
          </HStack>
        ) : (
          <>
            {place}
            {!isBrief && <OpeningStatus {...props} />}
            {!isBrief && <WaitlistWindow {...props} />}
            {buttons}
          </>
        )}
        {isCalled && (
          <CallToOrder color="primary.100" onPress={isBrief ? undefined : props.onPhoneIconPress} />
        )}
        {!isBrief && !isByState && !props.onSelect && props.showMoreRestInfoInSearch && (
          <RestaurantHoursInfo
            description={props.description}
            onOpen={props.onHoursOpen}
            weeklyHours={props.weeklyHours}
          />
        )}
      </Box>
    </Pressable>
  );
});

type PagePartProps = LocationListingItemProps &
  Pick<PressableProps, "children" | "mt" | "role"> & { onPress?: () => void };

/** A part of the card that may link to the restaurant's page. */
const PagePart = observer(function PagePart(props: PagePartProps) {
  const { enableLocationDetail = true, children, mt, role } = props;
  const isBrief = useIsBrief();
  const place = { alignSelf: "flex-start", flexShrink: 1, mt };
  if (isBrief || props.onSelect || !enableLocationDetail) return <Box {...place}>{children}</Box>;
  return (
    <PageLink {...place} onPress={props.onPress} path={props.pagePath} role={role}>
      {children}
    </PageLink>
  );
});

const NameRow = observer(function NameRow(props: LocationListingItemProps) {
  const { enableLocationDetail = true, name } = props;
  const isBrief = useIsBrief();
  const hasStar =
    !isBrief &&
    !props.onSelect &&
    props.allowFavoriteLocation &&
    !props.isComingSoon &&
    !props.isInternational;
  return (
    <HStack alignItems="flex-start" justifyContent="space-between" space={2}>
      <TrackComp dataLinkInfo="navigate to RDP">
        <PagePart {...props} onPress={props.goToRestaurant} role="link">
          <RestaurantName hasPage={enableLocationDetail}>{name}</RestaurantName>
        </PagePart>
      </TrackComp>
      <HStack alignItems="center" space={2}>
        <Distance distance={props.distance} />
        {hasStar && <FavoriteStar {...props} />}
      </HStack>
    </HStack>
  );
});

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

function Address(props: LocationListingItemProps) {
  const { address, addressTwo, goToRestaurant } = props;
  return (
    <PagePart {...props} mt={1} onPress={goToRestaurant}>
      <RestaurantAddress>{address}</RestaurantAddress>
      {Boolean(addressTwo) && (
        <Text color="locationSearchAddressColor" variant="locationListResturantAddressSecondLine">
          {addressTwo}
        </Text>
      )}
    </PagePart>
  );
}
