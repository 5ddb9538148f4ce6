import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { offersOnlineOrders } from "vornix/features/restaurants/online-orders";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandBackdrop } from "vornix/widgets/brand/brand-backdrop";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

interface DefaultMenuBannerProps {
  labelText?: string;
  btnTitle?: string;
  /** Without it, the button lets the guest choose a restaurant. */
  onBtnPress?: () => void;
  /** Shows it whether or not a restaurant is chosen. */
  displayBanner?: boolean;
}

/** Tells above the menu what keeps the guest from ordering, and what to do about it. */
export const DefaultMenuBanner = observer(function DefaultMenuBanner(
  props: DefaultMenuBannerProps,
) {
  const menuList = useMenuList();
  const { orderSettingsModel, menuListModel } = menuList;
  const isMenuOfNoRestaurant =
    !orderSettingsModel.currentRestaurantId && menuListModel.isDefaultMenuSupported;
  if (!props.displayBanner && !isMenuOfNoRestaurant) return null;
  const {
    labelText = "Pricing And Availability May Vary. Search For Local Menu.",
    btnTitle = "SELECT LOCATION",
    onBtnPress = () => inBackground(menuList.openLocationSearchModal()),
  } = props;
  return (
    <HStack alignItems="center" bg="defaultMenuBannerBg" minHeight="52px" px={4} space={3}>
      <BrandBackdrop fileName="fwj-location-bg" resizeMode="repeat" />
      <Text color="defaultMenuTextColor" flex={1} fontSize={12}>
        {labelText}
      </Text>
      {btnTitle ? (
        <TrackComp dataLinkInfo="default menu banner | search location">
          <Button
            height="36px"
            hitSlop={4}
            onPress={onBtnPress}
            variant="defaultBannerBtn"
            _text={{ color: "white", fontSize: 11, textTransform: "uppercase" }}
          >
            {btnTitle}
          </Button>
        </TrackComp>
      ) : null}
    </HStack>
  );
});

/** A restaurant that takes no orders here may take them by phone, or on a page of its own. */
export const MenuStackBanners = observer(function MenuStackBanners() {
  const { common, platformUtil } = useStore();
  const { currentRestaurant: restaurant } = useMenuList().orderSettingsModel;
  if (!restaurant || offersOnlineOrders(restaurant)) return <DefaultMenuBanner />;
  const { thirdPartyToGoLink } = restaurant.actionButtonLinks ?? {};
  const open = (address: string) => () => void platformUtil.openLink(address);
  if (thirdPartyToGoLink) {
    const brand = common.appAttributes?.concept?.conceptCodeDesc ?? "";
    return (
      <DefaultMenuBanner
        btnTitle={t("button.location_search_order_online", "Order online")}
        displayBanner
        labelText={`Ordering through the ${brand} app is currently not available with this location.`}
        onBtnPress={open(thirdPartyToGoLink)}
      />
    );
  }
  if (!restaurant.features?.showCallToLocationMsg) return null;
  const phone = restaurant.contactDetail?.phoneDetail?.[0]?.phoneNumber;
  return (
    <DefaultMenuBanner
      btnTitle={phone ? "Call Now" : ""}
      displayBanner
      labelText={t(
        "text.location_search_restaurant_togo_off",
        "Please call the restaurant to place an order.",
      )}
      onBtnPress={phone ? open(`tel:${phone}`) : undefined}
    />
  );
});
