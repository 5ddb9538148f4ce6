import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { ItemAddedToCartPopup } from "vornix/features/cart/view/cart-icon/item-added-to-cart-popup";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { CustomMobileHeader } from "vornix/widgets/headers/custom-mobile-header";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { openRoute } from "../../../navigation/open-route";
import type { HeaderProps } from "./header-props";
import { HeaderTitle } from "./header-title";

export const MenuDetailsHeader = observer(function MenuDetailsHeader({ navigation }: HeaderProps) {
  const { menuList } = useStore();
  const openCart = () => {
    menuList?.cartModel.setItemAddedToCartMessageVisibility(false);
    openRoute(navigation, "Cart");
  };
  return (
    <CustomMobileHeader
      fromMenu
      leftIcon={
        <BrandIcon
          alt={t("accessibility.button.menu_details_header_back_button", "go back")}
          height={24}
          iconName="arrow-left"
          width={24}
        />
      }
      onLeftIconPress={() => navigation.goBack()}
      rightIcon={<ItemAddedToCartPopup onPress={openCart} />}
      title={
        <Box
          accessibilityLabel={menuList?.menuDetailModel.menuItem?.name}
          // Without this, the native view is optimised away, and its label with it.
          collapsable={false}
          mr={1.5}
        >
          <HeaderTitle color="menuDetailsHeaderTitleColor">
            {t("text.menu_details.header.title", "Item details")}
          </HeaderTitle>
        </Box>
      }
    />
  );
});
