import { observer } from "mobx-react-lite";
import { ItemAddedToCartPopup } from "vornix/features/cart/view/cart-icon/item-added-to-cart-popup";
import { CategoryDishes } from "vornix/features/menu/browse/see-all/category-dishes";
import { CategoryIsMissing } from "vornix/features/menu/browse/see-all/category-is-missing";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { CustomMobileHeader } from "vornix/widgets/headers/custom-mobile-header";
import { openRoute } from "../../navigation/open-route";
import type { ScreenParams } from "../../navigation/screen-params";
import { BackIcon } from "../frame/headers/back-icon";
import type { HeaderProps } from "../frame/headers/header-props";
import { HeaderTitle } from "../frame/headers/header-title";
import { useRestaurantChoice } from "./use-restaurant-choice";

interface CategorySeeAllProps extends HeaderProps {
  route: { params?: ScreenParams["CategorySeeAll"] };
}

/** A page for one category of the menu. */
export const CategorySeeAll = observer(function CategorySeeAll(props: CategorySeeAllProps) {
  const { navigation, route } = props;
  const { menuListModel, cartModel } = useMenuList();
  const { categoryCode: code } = route.params ?? {};
  const category = menuListModel.categories.find((each) => each.code === code);
  useRestaurantChoice(navigation);
  const openCart = () => {
    cartModel.setItemAddedToCartMessageVisibility(false);
    openRoute(navigation, "Cart");
  };
  return (
    <Box bg="menuListingScrollBackground" flex={1}>
      <CustomMobileHeader
        leftIcon={<BackIcon />}
        onLeftIconPress={() => openRoute(navigation, "MenuStack")}
        rightIcon={<ItemAddedToCartPopup onPress={openCart} />}
        rightIconFlex={1}
        title={
          category && (
            <>
              <HeaderTitle noOfLines={1} textTransform="uppercase">
                {category.name}
              </HeaderTitle>
              {!category.subCategories.length && (
                <Text color="themeGrey" fontSize={13} fontWeight={300}>
                  {`${category.itemCount} items`}
                </Text>
              )}
            </>
          )
        }
      />
      {category ? <CategoryDishes code={category.code} /> : <CategoryIsMissing />}
    </Box>
  );
});
