import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { MiniCart } from "vornix/features/cart/web/mini-cart/mini-cart";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { t } from "vornix/foundation/texts";
import { SignInButton } from "vornix/widgets/headers/web/sign-in-button";
import { KVButton } from "vornix/widgets/kv/kv-button";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import type { HeaderProps } from "./header-props";

export const HeaderControls = observer(function HeaderControls(props: HeaderProps) {
  const { menuList } = useStore();
  return (
    <>
      {menuList && !props.hideLinks && (
        <OrderControls menuList={menuList} openCartSlider={props.openCartSlider} />
      )}
      {props.isDineInLinks && !props.isDineInConfirmationPage && (
        <SignInButton
          logIn={t("label.mobileheader.login.btn", "Log In")}
          logOut={t("label.mobileheader.logout.btn", "Log Out")}
        />
      )}
    </>
  );
});

interface OrderControlsProps extends Pick<HeaderProps, "openCartSlider"> {
  menuList: MenuList;
}

const OrderControls = observer(({ menuList, openCartSlider }: OrderControlsProps) => {
  const { orderSettingsModel: settings } = menuList;
  return (
    <>
      {!settings.isDineInEnabled && (
        <KVButton.Unstyled
          _pressed={{ bg: "themeSectionSeparator" }}
          accessibilityLabel={t("accessibility.link.page_header_location", "Choose a restaurant")}
          alignItems="center"
          boxSize="44px"
          dataLinkInfo="mobile header | open location search modal"
          href={restaurantPage(menuList)}
          justifyContent="center"
          onPress={() => menuList.analyticsModel.dispatchUserChangeLocationEvent()}
          rounded="full"
        >
          <BrandIcon
            alt="location"
            fill="pageHeaderText"
            iconName="location-for-header"
            variant="mobileHeader_location_icon"
          />
        </KVButton.Unstyled>
      )}
      <MiniCart
        openCartSlider={openCartSlider}
        restPhoneNumber={settings.resturantPhoneNumberWithCountryCode}
        showCartMessage={settings.showCartMessage}
        togoThresholdAmount={settings.togoThresholdAmount}
      />
    </>
  );
});

function restaurantPage({ menuListModel, orderSettingsModel }: MenuList) {
  if (orderSettingsModel.shouldShowLocationSearchByState) return "/locations/all-locations";
  if (menuListModel.isDeliveryFlowEnabled) return "/delivery/restaurant-date-and-time";
  return "/locations/location-search";
}
