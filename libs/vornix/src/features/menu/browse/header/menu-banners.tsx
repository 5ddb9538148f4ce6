import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { offersOnlineOrders } from "vornix/features/restaurants/online-orders";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { MenuBanner } from "./menu-banner";

interface DefaultMenuBannerProps {
  labelText?: string;
  btnTitle?: string;
  /** Defaults to opening the restaurant search. */
  onBtnPress?: () => void;
  /** Shows the banner even if a restaurant is chosen. */
  displayBanner?: boolean;
}

/** A banner above the menu. By default, it asks the guest to choose a restaurant. */
export const DefaultMenuBanner = observer(function DefaultMenuBanner(
  props: DefaultMenuBannerProps,
) {
  const menuList = useMenuList();
  const { orderSettingsModel, menuListModel } = menuList;
  const { currentRestaurantId, resturantSelectedForChangeNumber: next } = orderSettingsModel;
  const isMenuOfNoRestaurant =
    !currentRestaurantId && !next && menuListModel.isDefaultMenuSupported;
  if (!props.displayBanner && !isMenuOfNoRestaurant) return null;
  const {
    labelText: text,
    btnTitle: title,
    onBtnPress: onPress = () => inBackground(menuList.openLocationSearchModal()),
  } = props;
  return <MenuBanner button={{ onPress }} text={text} title={title} />;
});

/** The banner above the app's menu, for example for a restaurant without online orders. */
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
