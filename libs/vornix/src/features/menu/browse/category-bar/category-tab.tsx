import { memo } from "react";
import type { DecodedMenuCategory } from "vornix/features/menu/listing/decoded-menu";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { CategoryPress } from "../category-page";
import type { CategoryBarProps } from "./category-bar-props";

interface CategoryTabProps extends Pick<CategoryBarProps, "onItemPress"> {
  category: DecodedMenuCategory;
  isActive: boolean;
  isWide: boolean;
  /** In points. */
  height: number;
}

export const CategoryTab = memo(function CategoryTab(props: CategoryTabProps) {
  const { category, isActive, isWide, height, onItemPress } = props;
  const { name, externalLinkUrl } = category;
  const isPhoneApp = useIsPhoneApp();
  const idleColor = isWide && !isPhoneApp ? "menuLinksColor" : "inActiveCategoriesText";
  const tab = (
    <CategoryPress
      accessibilityLabel={name}
      category={category}
      height={`${height}px`}
      isActive={isActive}
      maxWidth="160px"
      minWidth="44px"
      mx={{ base: 3, md: 6 }}
      onItemPress={onItemPress}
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
    </CategoryPress>
  );
  if (externalLinkUrl) return tab;
  return <TrackComp dataLinkInfo={`filter|${name}`}>{tab}</TrackComp>;
});
