import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { ItemAddedToCartPopup } from "vornix/features/cart/view/cart-icon/item-added-to-cart-popup";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { OrderSettings } from "vornix/features/restaurants/order-settings/view/order-settings";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { Spinner } from "vornix/ui/elements/spinner";
import { Text } from "vornix/ui/elements/text";
import { CustomMobileHeader } from "vornix/widgets/headers/custom-mobile-header";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { orderLine } from "./order-line";

interface CartHeaderProps {
  /** Uses the menu's layout: a cart icon, and no back button. */
  menuHeader?: boolean;
  /** Opens the cart. */
  rightIconPressHandler?: () => void;
  hidePickupTime?: boolean;
}

/** The header of the app's menu and cart. */
export const CartHeader = observer(function CartHeader(props: CartHeaderProps) {
  const { menuHeader = false, rightIconPressHandler, hidePickupTime } = props;
  const { platformUtil } = useStore();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <CustomMobileHeader
        hasTitleControl
        headerHeight={60}
        leftIcon={
          !menuHeader && (
            <BrandIcon
              alt={t("accessibility.button.cart_header_back_button", "go back")}
              height={28}
              iconName="arrow-left"
              width={28}
            />
          )
        }
        onLeftIconPress={() => platformUtil.goBack()}
        rightIcon={
          menuHeader && (
            <ItemAddedToCartPopup
              name={t("accessibility.button.menu_header_cart_icon_button", "")}
              onPress={() => rightIconPressHandler?.()}
            />
          )
        }
        rightIconFlex={1}
        title={
          <CartHeaderTitle hidePickupTime={hidePickupTime} openSettings={() => setIsOpen(true)} />
        }
      />
      <OrderSettings fromHeader isOpen={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
});

interface CartHeaderTitleProps {
  hidePickupTime?: boolean;
  openSettings: () => void;
}

const CartHeaderTitle = observer(({ hidePickupTime, openSettings }: CartHeaderTitleProps) => {
  const { dineInOrder } = useStore();
  const menuList = useMenuList();
  const { menuListModel, orderSettingsModel } = menuList;
  const { deliveryOrPickupLocationName: place, currentRestaurant } = orderSettingsModel;
  const { orderType } = menuListModel;
  const [isOpening, setIsOpening] = useState(false);
  if (!place && !currentRestaurant?.address?.address1) {
    return (
      <Text accessibilityRole="header" variant="headerTitle">
        {t("text.menu_header_text_for_app", "Menu")}
      </Text>
    );
  }

  async function open() {
    if (orderType === ORDER_TYPES.ORDER_AHEAD) {
      dineInOrder?.dineInOrderModel.setSwitchFromDineInMessageVisibility(true);
      return;
    }
    if (!place || isOpening) return;
    setIsOpening(true);
    await menuList.fetchTimes();
    setIsOpening(false);
    openSettings();
  }
  const [name, when] = orderLine(menuList);
  const isDelivered = orderType === ORDER_TYPES.TOGO_DELIVERY;
  const line = { color: "cartHeaderTextColor", noOfLines: 1, fontSize: 13 } as const;
  return (
    <Pressable
      accessibilityHint="press to change pickup time or location"
      accessibilityRole="button"
      alignItems="center"
      bg="cartHeaderBGColor"
      direction="row"
      minHeight="44px"
      onPress={open}
      px={2}
      radiusValue={12}
      space={1.5}
      variant="borderRadiusValue"
      width="100%"
    >
      <BrandIcon
        alt=""
        height={20}
        iconName={isDelivered ? "delivery-address-outline" : "location-pin-outline"}
        width={20}
      />
      <Box bg="background.300" height={7} width="1px" />
      <Box
        accessibilityLabel={t("accessibility.button.menu_header_pickup_details", "") || undefined}
        flex={1}
      >
        {!hidePickupTime && (
          <Text
            // Truncates the beginning, because the time is at the end.
            ellipsizeMode="head"
            fontWeight={300}
            variant="menuCartHeaderTexLineHeightForApp"
            {...line}
          >
            {when ? `${name}: ` : name}
            <Text fontWeight={500}>{when}</Text>
          </Text>
        )}
        {place ? (
          <Text variant="menuCartHeaderTexLineHeightForApp" {...line}>
            {place}
          </Text>
        ) : null}
      </Box>
      {isOpening ? <Spinner /> : <BrandIcon alt="" height={16} iconName="right-black" width={16} />}
    </Pressable>
  );
});
