import { memo } from "react";
import type { DecodedMenuCategory } from "vornix/features/menu/listing/decoded-menu";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { CategoryPageLink, openCategory } from "../category-page";
import type { CategoryBarProps } from "./category-bar-props";

interface CategoryTabProps extends Pick<CategoryBarProps, "onItemPress"> {
  category: DecodedMenuCategory;
  isActive: boolean;
  isWide: boolean;
  /** Of the bar, in points. */
  height: number;
}

/** A category in the bar, underlined while the guest is at it. */
export const CategoryTab = memo(function CategoryTab(props: CategoryTabProps) {
  const { category, isActive, isWide, height, onItemPress } = props;
  const { name, externalLinkUrl } = category;
  const menuList = useMenuList();
  const isPhoneApp = useIsPhoneApp();
  const idleColor = isWide && !isPhoneApp ? "menuLinksColor" : "inActiveCategoriesText";
  const tab = (
    <Pressable
      accessibilityLabel={name}
      accessibilityRole="button"
      aria-selected={isActive}
      height={`${height}px`}
      justifyContent="center"
      maxWidth="160px"
      minWidth="44px"
      mx={{ base: 3, md: 6 }}
      onPress={() => openCategory(menuList, category, onItemPress)}
    >
      <Text
        color={isActive ? "categoriesText" : idleColor}
        isActive={isActive}
        noOfLines={isWide ? undefined : 2}
        textAlign="center"
        textTransform="uppercase"
        variant={isWide ? "categoryText" : "scrollingNavigationCarouselItemText"}
      >
        {name}
      </Text>
      <Box
        borderColor={isActive ? "selectedMenuCategoryBorder" : "transparent"}
        bottom={0}
        left={0}
        position="absolute"
        right={0}
        variant="categoryActiveBorder"
      />
    </Pressable>
  );
  if (externalLinkUrl) return <CategoryPageLink category={category}>{tab}</CategoryPageLink>;
  return <TrackComp dataLinkInfo={`filter|${name}`}>{tab}</TrackComp>;
});
