import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { InitialsCircle } from "vornix/features/account/profile/initials-circle";
import { ItemAddedToCartPopup } from "vornix/features/cart/view/cart-icon/item-added-to-cart-popup";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { Center } from "vornix/ui/elements/center";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { useLogIn } from "vornix/widgets/hooks/use-log-in";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { HeaderFrame, headerCaption } from "./header-frame";

export const HomeHeader = observer(function HomeHeader({ isClear }: { isClear?: boolean }) {
  const { menuList, platformUtil } = useStore();
  function openCart() {
    menuList?.cartModel.setItemAddedToCartMessageVisibility(false);
    platformUtil.navigateToRoute("/Cart");
  }
  return (
    <HeaderFrame
      isClear={isClear}
      left={<Account />}
      right={
        <Center>
          <TrackComp dataLinkInfo="Homescreen|cart cta">
            <ItemAddedToCartPopup
              name={t("accessibility.button.homescreen_header_cart_button", "")}
              onPress={openCart}
              whiteCartIcon
            />
          </TrackComp>
          <Text {...headerCaption}>Cart</Text>
        </Center>
      }
    />
  );
});

const Account = observer(function Account() {
  const { user, platformUtil } = useStore();
  const logIn = useLogIn();
  const { isLoggedIn, userProfile } = user;
  const name = isLoggedIn ? userProfile?.firstName || "Account" : "Login";
  const login = t("accessibility.button.homescreen_header_login_button", "login");
  const open = () =>
    isLoggedIn
      ? platformUtil.navigateToRoute("MyAccount", { NavigatedFrom: "Homescreen" })
      : inBackground(logIn());
  return (
    <TrackComp dataLinkInfo="Homescreen|login cta">
      <Pressable
        accessibilityLabel={isLoggedIn ? name : login}
        alignItems="center"
        minWidth="60px"
        onPress={open}
        role="button"
      >
        <Center height="44px">
          {isLoggedIn && userProfile ? (
            <InitialsCircle _text={{ fontSize: 14, fontWeight: 500 }} boxSize="39px" />
          ) : (
            <BrandIcon height={28} iconName="user-avatar" width={28} />
          )}
        </Center>
        <Text {...headerCaption} maxWidth="60px" noOfLines={1}>
          {name}
        </Text>
      </Pressable>
    </TrackComp>
  );
});
