/*
 * Renders a restaurant as a compact card: name, distance and favourite star on top, then address,
 * opening state and two buttons. The caller supplies all data as finished text and handles both
 * actions; the card keeps no state. `isOpen` and `closingSoon` together decide which opening line
 * appears and whether the right button can be pressed.
 */
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Divider } from "vornix/ui/elements/divider";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "../small/brand-icon";
import { styles } from "../small/mini-card-styles";
import { SvgWithCenteredText } from "../small/svg-with-centered-text";

/**
 * Each text is needed only in some states: `restaurantOpenTime` when closed, `restaurantOpensTill`
 * when open, and `estimatedWaitTime` when open and not closing soon. They are put into sentences
 * unchecked, so the caller must pass those that fit the state.
 */
interface OpeningState {
  isOpen?: boolean;
  closingSoon?: boolean;
  restaurantOpensTill?: string;
  estimatedWaitTime?: string;
  restaurantOpenTime?: string;
}

interface RestaurantDetailsMiniCardProps extends OpeningState {
  location?: string;
  distance?: string;
  isFavourite?: boolean;
  /** Shows a pin with the restaurant's number in the list, which is `restaurantIndex` plus one. */
  showRestaurantIndex?: boolean;
  /**
   * Counts from 0, and a missing index counts as 0: the first restaurant's pin shows "1".
   */
  restaurantIndex?: number;
  restaurantAddressLineOne?: string;
  restaurantAddressLineTwo?: string;
  leftButtonTitle?: string;
  rightButtonTitle?: string;
  /**
   * Without an action, pressing the button does nothing.
   */
  leftButtonAction?: () => void;
  rightButtonAction?: () => void;
}

/** Expects formatted times, such as "10:00 PM". */
export function RestaurantDetailsMiniCard(props: RestaurantDetailsMiniCardProps) {
  const { showRestaurantIndex, restaurantIndex = 0 } = props;
  // The defaults replace only undefined, so an empty title stays empty.
  const { leftButtonTitle = "ORDER ONLINE", rightButtonTitle = "JOIN WAITLIST" } = props;
  // A missing `isOpen` counts as closed. This governs only the right button; the left one stays
  // enabled when the restaurant is closed.
  const canJoin = Boolean(props.isOpen && !props.closingSoon);
  // Colours both the border and the text of the right button, so that they match its disabled
  // state.
  const joinColor = canJoin ? "joinWaitlistColor" : "disableJoinWaitlistColor";
  // Moves the address, the buttons and the divider to the right when the pin takes up space before
  // the name.
  const indent = showRestaurantIndex ? 60 : 4;
  return (
    <Box {...styles.container}>
      <HStack {...styles.headHStack}>
        <HStack {...styles.subHeadHStack} flexShrink={1} minW={0}>
          {showRestaurantIndex && (
            <SvgWithCenteredText
              {...styles.locationPinStyles}
              fontSize={14}
              height="40px"
              iconName="location-pin"
              textData={`${restaurantIndex + 1}`}
              width="32px"
            />
          )}
          <Text {...styles.location} flexShrink={1} minW={0}>
            {props.location}
          </Text>
        </HStack>
        <HStack {...styles.subHeadHStack}>
          <Text {...styles.distance} ml={2}>
            {props.distance}
          </Text>
          <BrandIcon
            {...styles.markFavourite}
            height={20}
            mr={4}
            iconName={props.isFavourite ? "star-fill" : "star-outline"}
            width={20}
          />
        </HStack>
      </HStack>
      <Box {...styles.restaurantDetails} ml={indent}>
        <Text {...styles.restaurantDetailsData}>{props.restaurantAddressLineOne}</Text>
        <Text {...styles.restaurantDetailsData}>{props.restaurantAddressLineTwo}</Text>
        <StateLine {...props} />
      </Box>
      <HStack {...styles.actionHStack} ml={indent} mr={4}>
        <Button
          {...styles.orderOnline}
          _text={{ ...styles.orderOnlineText, textTransform: "uppercase" }}
          flex={1}
          onPress={() => props.leftButtonAction?.()}
          radiusValue={6}
          variant="borderRadiusValue"
        >
          {leftButtonTitle}
        </Button>
        <Button
          {...styles.joinWaitlist}
          _text={{ ...styles.joinWaitlistText, color: joinColor, textTransform: "uppercase" }}
          borderColor={joinColor}
          flex={1}
          isDisabled={!canJoin}
          onPress={() => props.rightButtonAction?.()}
          radiusValue={6}
          variant="borderRadiusValue"
        >
          {rightButtonTitle}
        </Button>
      </HStack>
      <Box ml={indent} mt={5}>
        <Divider />
      </Box>
    </Box>
  );
}

/**
 * Renders one of three lines: closed, closing soon, or open with the wait time.
 */
function StateLine(props: OpeningState) {
  // Comes first, so a closed restaurant shows its opening time even if `closingSoon` is set. With
  // "11:00 AM", the line reads "Closed - Opens at 11:00 AM".
  if (!props.isOpen) {
    return (
      <HStack {...styles.restaurantsTimingHStack} space={2}>
        <BrandIcon height={14} iconName="exclamation-outline" width={14} />
        <Text {...styles.restaurantDetailsTiming} flexShrink={1}>
          {`Closed - Opens at ${props.restaurantOpenTime}`}
        </Text>
      </HStack>
    );
  }
  // Shared by both open states: "Open till 10:00 PM" stands alone before the wait time, or becomes
  // "Closing soon - Open till 10:00 PM" without one.
  const openTill = `Open till ${props.restaurantOpensTill}`;
  return (
    <HStack {...styles.restaurantsTimingHStack} pr={4}>
      <Text {...styles.restaurantDetailsTiming} flexShrink={props.closingSoon ? 1 : 0}>
        {props.closingSoon ? `Closing soon - ${openTill}` : openTill}
      </Text>
      {!props.closingSoon && (
        <>
          <Divider height="12px" mx={2} orientation="vertical" />
          <Text {...styles.restaurantDetailsTiming} flexShrink={1}>
            {`Est. Wait Time: ${props.estimatedWaitTime}`}
          </Text>
        </>
      )}
    </HStack>
  );
}
