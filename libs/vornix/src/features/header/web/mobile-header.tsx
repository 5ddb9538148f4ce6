import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { MiniCart } from "vornix/features/cart/web/mini-cart/mini-cart";
import type { MenuList } from "vornix/features/menu/menu-list/menu-list";
import { t } from "vornix/foundation/texts";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { SignInButton } from "vornix/widgets/headers/web/sign-in-button";
import { KVButton } from "vornix/widgets/kv/kv-button";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { LinkComp } from "vornix/widgets/tracking/link-comp";
import { BrandBar } from "./brand-bar";
import type { HeaderLink } from "./header-links";
import type { HeaderProps } from "./header-props";
import { BrandLeftnavigationMenu } from "./left-navigation-menu";

interface MobileHeaderProps extends HeaderProps {
  brand: string;
  /** The brand's own links, for headers that have room for them. */
  links?: readonly HeaderLink[];
  menuPageUrl: string;
  waitListCTA: string;
  waitListCTALinks: string;
}

/** The menu and the waitlist at the left, the restaurant and the cart at the right. */
export const MobileHeader = observer(function MobileHeader(props: MobileHeaderProps) {
  const { brand, hideLinks, isDineInConfirmationPage, menuPageUrl } = props;
  const { menuList } = useStore();
  const isDineIn = props.isDineInLinks || isDineInConfirmationPage;
  return (
    <BrandBar
      brand={brand}
      ground={menuList?.menuListModel.isHeaderBackgroundImage ? "header-texture" : undefined}
      left={
        isDineIn ? (
          !isDineInConfirmationPage && <BackToMenu href={menuPageUrl} />
        ) : (
          <BrandLeftnavigationMenu {...props} />
        )
      }
      right={
        <>
          {menuList && !hideLinks && (
            <OrderControls menuList={menuList} openCartSlider={props.openCartSlider} />
          )}
          {props.isDineInLinks && !isDineInConfirmationPage && (
            <SignInButton
              logIn={t("label.mobileheader.login.btn", "Log In")}
              logOut={t("label.mobileheader.logout.btn", "Log Out")}
            />
          )}
        </>
      }
    />
  );
});

const BackToMenu = ({ href }: { href: string }) => (
  <LinkComp href={href}>
    <HStack alignItems="center" minHeight="44px" space={1}>
      <BrandIcon
        alt="back-arrow"
        fill="pageHeaderText"
        height={24}
        iconName="back-arrow-white"
        width={24}
      />
      <Text color="pageHeaderText">Menu</Text>
    </HStack>
  </LinkComp>
);

interface OrderControlsProps extends Pick<HeaderProps, "openCartSlider"> {
  menuList: MenuList;
}

/** Where the guest orders, and what. */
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

/** Where the guest chooses another restaurant; who has catering delivered chooses its time as well. */
function restaurantPage({ menuListModel, orderSettingsModel }: MenuList) {
  if (orderSettingsModel.shouldShowLocationSearchByState) return "/locations/all-locations";
  if (menuListModel.isDeliveryFlowEnabled) return "/delivery/restaurant-date-and-time";
  return "/locations/location-search";
}
