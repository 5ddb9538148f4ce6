import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import type { IconName } from "vornix/assets/icon-names";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { displayDateDIPO, withNonBreakingSpace } from "vornix/foundation/dates";
import { inBackground } from "vornix/foundation/guards/in-background";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text, type TextProps } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

interface CartItemLocationSettingsProps {
  /** Called when the guest presses the order's type. */
  onPress: () => void;
}

const onHeader = { color: "pageHeaderText", textDecorationColor: "pageHeaderText" } as const;

/** The order's settings in the cart's header. */
export const CartItemLocationSettings = observer(function CartItemLocationSettings({
  onPress,
}: CartItemLocationSettingsProps) {
  const { sessionDetails } = useStore().user;
  const isDelivered = sessionDetails?.orderContext?.orderTypeValue === ORDER_TYPES.TOGO_DELIVERY;
  return (
    <VStack flex={1} space={1}>
      <Line
        alt={isDelivered ? "Delivery Address Icon" : "time"}
        iconName={isDelivered ? "delivery-address-2" : "clock-cart-header"}
      >
        {isDelivered ? <DeliveryAddress onPress={onPress} /> : <TypeAndTime onPress={onPress} />}
      </Line>
      {!isDelivered && (
        <Line alt="PlaceIcon" iconName="location-cart-header">
          <Restaurant />
        </Line>
      )}
    </VStack>
  );
});

interface LineProps {
  iconName: IconName;
  alt: string;
  children: ReactNode;
}

const Line = ({ children, ...icon }: LineProps) => (
  <HStack alignItems="center" space={2}>
    <BrandIcon {...icon} fill="pageHeaderText" height={18} width={18} />
    {children}
  </HStack>
);

/** Makes the touch target higher than the line of text. */
const pressArea = {
  flexShrink: 1,
  hitSlop: 8,
  justifyContent: "center",
  minHeight: "24px",
} as const;

const TypeAndTime = observer(({ onPress }: CartItemLocationSettingsProps) => {
  const { displayDate, orderSettingsModel, orderTypeDescription } = useMenuList();
  if (orderSettingsModel.isOrderSettingsReadOnly) {
    return (
      <Text {...onHeader} textDecoration="none" variant="cartHeaderOrderType">
        {`${orderTypeDescription} - ${displayDateDIPO()}`}
      </Text>
    );
  }
  const [day, time] = displayDate;
  return (
    <TrackComp dataLinkInfo="cart|order type cta">
      <Pressable {...pressArea} onPress={onPress} role="button">
        <Text {...onHeader} variant="cartHeaderOrderType">
          {[orderTypeDescription, day].filter(Boolean).join(" - ")}
          {time && withNonBreakingSpace(time)}
        </Text>
      </Pressable>
    </TrackComp>
  );
});

const DeliveryAddress = observer(({ onPress }: CartItemLocationSettingsProps) => {
  const { orderSettingsModel, orderTypeDescription } = useMenuList();
  return (
    <>
      <TrackComp dataLinkInfo="cart|order type cta">
        <Pressable {...pressArea} onPress={onPress} role="button">
          <Text {...onHeader} underline variant="togoDelCartTypeName">
            {orderTypeDescription}
          </Text>
        </Pressable>
      </TrackComp>
      <Text
        {...onHeader}
        maxWidth={{ base: "70%", sm: "75%" }}
        noOfLines={1}
        variant="togoDelCartLocationName"
      >
        {orderSettingsModel.deliveryOrPickupLocationName}
      </Text>
    </>
  );
});

const Restaurant = observer(() => {
  const { platformUtil, user } = useStore();
  const menuList = useMenuList();
  const { menuListModel, orderSettingsModel: settings } = menuList;
  const name =
    settings.currentRestaurant?.restaurantName ??
    t("text.cart.no_location_selected", "No location selected");
  const press = () => {
    if (menuListModel.isDeliveryFlowEnabled) {
      platformUtil.goToURL("/delivery/restaurant-date-and-time");
      return;
    }
    inBackground(menuList.openLocationSearchModal());
    user.analyticsModel.dispatchUserChangeLocationEvent();
  };
  const text: TextProps = {
    ...onHeader,
    children: name,
    noOfLines: 1,
    variant: "cartHeaderLocationName",
  };
  if (settings.isOrderSettingsReadOnly || settings.isFromLocationSearchPage) {
    return <Text {...text} textDecoration="none" />;
  }
  return (
    <Pressable {...pressArea} onPress={press} role="button">
      <Text {...text} />
    </Pressable>
  );
});
