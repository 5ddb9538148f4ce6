import type { IconName } from "vornix/assets/icon-names";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { Color } from "vornix/ui/style/style-types";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import type { OrderAddress, OrderRestaurant } from "../../forms/location-model";
import { inThreeLines, inTwoLines } from "./address-lines";

interface DeliveryOrderDetailsItemProps {
  title: string;
  icon: IconName;
  iconHeight?: number;
  iconWidth?: number;
  description?: string | null;
  /** Shown before the description, which is the restaurant's address. */
  restaurantName?: string;
  deliveryAddress?: OrderAddress;
  locationDetails?: OrderRestaurant;
  /** Shows addresses on several lines. */
  isTogoDeliveryForApp?: boolean;
  onEditPress?: () => void;
  hideEditCTA?: boolean;
  showBorder?: boolean;
  makeTitleSmaller?: boolean;
  makeDescLarger?: boolean;
  centreAlignIcon?: boolean;
}

const nameColor: Color = "#7E913B";

const box = {
  bg: "checkoutCardsBg",
  borderColor: "pickupMethodSectionDivider",
  borderWidth: 1,
  p: 3,
  radiusValue: 8,
  variant: "borderRadiusValue",
} as const;

/** A detail of a delivery, such as its address. */
export function DeliveryOrderDetailsItem(props: DeliveryOrderDetailsItemProps) {
  const { title, icon, iconHeight = 38, iconWidth = 38, onEditPress } = props;
  return (
    <HStack
      alignItems={props.centreAlignIcon ? "center" : "flex-start"}
      space={3}
      {...(props.showBorder && box)}
    >
      <BrandIcon alt={title} height={iconHeight} iconName={icon} width={iconWidth} />
      <VStack flex={1} space={0.5}>
        <Text
          color={props.makeTitleSmaller ? "role.muted" : "role.heading"}
          fontSize={props.makeTitleSmaller ? 12 : 18}
          lineHeight={props.makeTitleSmaller ? 16 : 24}
          role="heading"
          // The variant's font can be hard to read at the small size.
          variant={props.makeTitleSmaller ? undefined : "mobileOrderDetailsHeader"}
        >
          {title}
        </Text>
        <Text
          color="role.text"
          fontSize={props.makeDescLarger ? 28 : 16}
          fontWeight={300}
          lineHeight={props.makeDescLarger ? 34 : 22}
          noOfLines={props.showBorder ? 3 : undefined}
        >
          {secondLine(props)}
        </Text>
      </VStack>
      {!props.hideEditCTA && (
        <Pressable
          accessibilityLabel={`Edit ${title}`}
          onPress={onEditPress}
          {...extraTouchArea(14)}
        >
          <Text color="secondary.300" fontSize={14} fontWeight={500} underline>
            Edit
          </Text>
        </Pressable>
      )}
    </HStack>
  );
}

function secondLine(props: DeliveryOrderDetailsItemProps) {
  const { description, restaurantName, deliveryAddress, locationDetails } = props;
  if (props.isTogoDeliveryForApp) {
    if (deliveryAddress) return inTwoLines(deliveryAddress);
    if (locationDetails) return inThreeLines(locationDetails);
    return description;
  }
  if (!restaurantName) return description;
  return (
    <>
      <Text color={nameColor}>{restaurantName}</Text>
      {description ? <Text>{` | ${description}`}</Text> : null}
    </>
  );
}
