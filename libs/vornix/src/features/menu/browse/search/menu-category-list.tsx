import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { CategoryPress } from "../category-page";
import type { MenuSearchProps } from "./menu-search";

interface MenuCategoryListProps extends MenuSearchProps {
  closeModal: () => void;
}

/** The menu's categories, as listed in the search. */
export function MenuCategoryList(props: MenuCategoryListProps) {
  const { items, activeItem, onItemPress, closeModal } = props;
  return (
    <HStack bg={{ base: "transparent", md: "searchModalCategoryListBg" }} flexWrap="wrap">
      {items.map((category) => {
        const { code, name } = category;
        const isActive = code === activeItem;
        return (
          <Box key={code} width={{ base: "100%", md: "33.3%" }}>
            <CategoryPress
              category={category}
              isActive={isActive}
              minHeight="44px"
              onItemPress={onItemPress}
              onLeave={closeModal}
              px={{ base: 0, md: 4 }}
            >
              <Text
                color={isActive ? "modalCategoriesText" : "inActiveModalCategoriesText"}
                fontWeight={isActive ? 600 : 400}
                textTransform="uppercase"
              >
                {name}
              </Text>
            </CategoryPress>
          </Box>
        );
      })}
    </HStack>
  );
}
