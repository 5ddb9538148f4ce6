import type { DecodedMenuCategory } from "vornix/features/menu/listing/decoded-menu";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { CategoryPageLink, openCategory } from "../category-page";
import type { MenuSearchProps } from "./menu-search";

interface MenuCategoryListProps extends MenuSearchProps {
  closeModal: () => void;
}

/** The categories within the search: another way to what the guest looks for. */
export function MenuCategoryList(props: MenuCategoryListProps) {
  const { items, activeItem, onItemPress, closeModal } = props;
  const menuList = useMenuList();
  const open = (category: DecodedMenuCategory) => {
    closeModal();
    openCategory(menuList, category, onItemPress);
  };
  return (
    <HStack bg={{ base: "transparent", md: "searchModalCategoryListBg" }} flexWrap="wrap">
      {items.map((category) => {
        const { code, name } = category;
        const isActive = code === activeItem;
        return (
          <Box key={code} width={{ base: "100%", md: "33.3%" }}>
            <CategoryPageLink category={category}>
              <Pressable
                accessibilityRole="button"
                aria-selected={isActive}
                justifyContent="center"
                minHeight="44px"
                onPress={() => open(category)}
                px={{ base: 0, md: 4 }}
              >
                <Text
                  color={isActive ? "modalCategoriesText" : "inActiveModalCategoriesText"}
                  fontWeight={isActive ? 600 : 400}
                  textTransform="uppercase"
                >
                  {name}
                </Text>
              </Pressable>
            </CategoryPageLink>
          </Box>
        );
      })}
    </HStack>
  );
}
