import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useRef, useState } from "react";
import type { FlatList } from "react-native";
import type { DecodedMenuCategory } from "vornix/features/menu/listing/decoded-menu";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { WebGradient } from "vornix/widgets/media/web-gradient";
import { FlatListWithArrows } from "vornix/widgets/scrollers/flat-list-with-arrows";
import { FlatListWithGradients } from "vornix/widgets/scrollers/flat-list-with-gradients";
import { DownArrow } from "vornix/widgets/small/down-arrow";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { MenuSearch } from "../search/menu-search";
import type { CategoryBarProps } from "./category-bar-props";
import { CategoryTab } from "./category-tab";
import { MenuOverviewModal } from "./menu-overview-modal";
import { useCenteredItem } from "./use-centered-item";

export const MenuCategoryNavigation = observer(function MenuCategoryNavigation(
  props: CategoryBarProps,
) {
  const { searchModel, menuListModel } = useMenuList();
  const { categories, categoryGradientBg } = menuListModel;
  const isPhoneApp = useIsPhoneApp();
  const isWide = !useIsNarrow();
  useEffect(() => searchModel.menuSearchAbSetupAnalytics(), [searchModel]);
  if (!categories.length) return null;

  const isSearchOff =
    searchModel.disableMenuSearch ||
    (isPhoneApp ? searchModel.isMenuSearchDisableByRBapp : searchModel.isMenuSearchDisableByRBWeb);
  const height = isWide ? 80 : isPhoneApp ? 48 : 64;
  return (
    <HStack
      alignItems="center"
      bg={isPhoneApp ? fade : "categoryNavBgColor"}
      borderBottomWidth={1}
      borderColor="categoryBoxBottom"
      height={`${height}px`}
    >
      {categoryGradientBg && (
        <Box bottom={0} left={0} position="absolute" right={0} top={0}>
          <WebGradient
            angle="to top"
            endColor="#00a8ff"
            height={height}
            opacity="20.67%"
            startColor="#02aaa2"
          />
        </Box>
      )}
      {isSearchOff ? (
        <OverviewButton {...props} isWide={isWide} items={categories} />
      ) : (
        <MenuSearch {...props} items={categories} />
      )}
      <Categories
        {...props}
        height={height - 1}
        isWide={isWide}
        items={categories}
        key={String(isWide)}
      />
    </HStack>
  );
});

const fade = {
  linearGradient: {
    colors: ["menuLinearGradientStartColor", "menuLinearGradientEndColor"],
    start: [0, 0],
    end: [0, 1],
  },
} as const;

interface RowProps extends CategoryBarProps {
  items: readonly DecodedMenuCategory[];
  isWide: boolean;
}

function Categories(props: RowProps & { height: number }) {
  const { activeItem, onItemPress, items, isWide, height } = props;
  const row = useRef<FlatList>(null);
  const retry = useCenteredItem(
    row,
    items.findIndex(({ code }) => code === activeItem),
  );
  const List = isWide ? FlatListWithArrows : FlatListWithGradients;
  const isPhoneApp = useIsPhoneApp();
  const draw = useCallback(
    ({ item }: { item: DecodedMenuCategory }) => (
      <CategoryTab
        category={item}
        height={height}
        isActive={item.code === activeItem}
        isWide={isWide}
        onItemPress={onItemPress}
      />
    ),
    [activeItem, height, isWide, onItemPress],
  );
  return (
    <Box flex={1}>
      <List
        contentContainerStyle={isWide ? wideRow : undefined}
        data={items}
        horizontal
        initialNumToRender={items.length}
        ItemSeparatorComponent={isWide || !isPhoneApp ? Separator : undefined}
        keyExtractor={({ code }) => code}
        onScrollToIndexFailed={retry}
        ref={row}
        renderItem={draw}
        showsHorizontalScrollIndicator={false}
      />
    </Box>
  );
}

const wideRow = { flexGrow: 1, justifyContent: "center", paddingHorizontal: 16 } as const;

const Separator = () => (
  <Box alignSelf="center" borderColor="categoryBoxDivider" borderRightWidth={1} height={8} />
);

function OverviewButton({ items, isWide, ...bar }: RowProps) {
  const [show, setShow] = useState(false);
  return (
    <>
      <TrackComp dataLinkInfo="filter | down arrow">
        <Pressable
          accessibilityLabel="Menu overview"
          accessibilityRole="button"
          alignItems="center"
          borderColor={isWide ? "categoryBoxDivider" : "firstCategoryBoxDivider"}
          borderRightWidth={1}
          height="100%"
          justifyContent="center"
          onPress={() => setShow(true)}
          width="48px"
        >
          <DownArrow />
        </Pressable>
      </TrackComp>
      <MenuOverviewModal {...bar} items={items} onClose={() => setShow(false)} show={show} />
    </>
  );
}
