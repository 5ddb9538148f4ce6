import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Text } from "vornix/ui/elements/text";
import { useMenuLink } from "../use-menu-link";
import { CardSkeletons } from "../waiting/card-skeletons";
import { MenuIsMissing } from "../waiting/menu-is-missing";

/** Shown if the menu hasn't loaded, or doesn't have the category. */
export const CategoryIsMissing = observer(function CategoryIsMissing() {
  const { loading, menuListModel } = useMenuList();
  const menuLink = useMenuLink();
  if (!menuListModel.categories.length) {
    return (
      <MenuIsMissing isLoading={loading.menuList}>
        <Box p={4}>
          <CardSkeletons count={6} />
        </Box>
      </MenuIsMissing>
    );
  }
  return (
    <Box alignItems="center" flex={1} justifyContent="center" px={8} space={4}>
      <Text accessibilityRole="header" fontSize={20} textAlign="center" variant="title">
        {"This restaurant's menu has no such category"}
      </Text>
      <Button {...menuLink} width="200px">
        {"EXPLORE MENU"}
      </Button>
    </Box>
  );
});
