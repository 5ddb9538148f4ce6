import { observer } from "mobx-react-lite";
import { usePriceText } from "vornix/features/menu/listing/use-price-text";
import { type DateValue, formatAMPM } from "vornix/foundation/dates";
import { Divider } from "vornix/ui/elements/divider";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { RestaurantLocationActionSheet } from "vornix/widgets/sheets/restaurant-location-action-sheet";
import { BarHalf, LocationAndTimeBar } from "../../check/view/location-and-time-bar";
import { useCurbside } from "./use-check-in";

/** The order's restaurant, pickup time, number and total. */
export const HeaderComp = observer(function HeaderComp() {
  const { curbsideModel: model } = useCurbside();
  const priceText = usePriceText();
  const { checkSummary, restaurant } = model;
  const pickup = checkSummary?.orderSummary?.pickUpDateTime as DateValue | undefined;
  return (
    <>
      <LocationAndTimeBar
        location={
          <Pressable
            onPress={() => {
              model.restaurantOffCanvasShown = true;
            }}
          >
            <BarHalf
              iconName="location"
              isLink
              title="Pickup from"
              value={restaurant?.restaurantName}
            />
          </Pressable>
        }
        time={
          <BarHalf iconName="clock" title="Pickup at" value={pickup ? formatAMPM(pickup) : "-:-"} />
        }
      />
      <HStack justifyContent="space-between" p={4} space={3}>
        <Text flexShrink={1} fontSize="sm" variant="checkText">
          {`Order #${model.orderID ?? ""}`}
        </Text>
        <Text fontSize="sm" variant="checkAmount">
          {priceText(Number(model.totalAmount))}
        </Text>
      </HStack>
      <Divider bg="themeSectionSeparator" />
      <RestaurantSheet />
    </>
  );
});

const RestaurantSheet = observer(function RestaurantSheet() {
  const { curbsideModel: model } = useCurbside();
  const { restaurant } = model;
  const { startTime, endTime } = restaurant?.operationalHours ?? {};
  return (
    <RestaurantLocationActionSheet
      hours={startTime && endTime ? `${startTime} to ${endTime}` : null}
      isOpen={model.restaurantOffCanvasShown}
      onClose={() => {
        model.restaurantOffCanvasShown = false;
      }}
      restaurant={restaurant}
      restaurantName={restaurant?.restaurantName}
    />
  );
});
