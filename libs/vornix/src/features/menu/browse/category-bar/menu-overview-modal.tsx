import { observer } from "mobx-react-lite";
import type { DecodedMenuCategory } from "vornix/features/menu/listing/decoded-menu";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { Pressable } from "vornix/ui/elements/pressable";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { Text } from "vornix/ui/elements/text";
import { Actionsheet, ActionsheetContent } from "vornix/ui/overlay/actionsheet";
import { ActionSheetViewHeader } from "vornix/widgets/sheets/action-sheet-view-header";
import { CategoryPageLink, openCategoryPage } from "../category-page";
import type { CategoryBarProps } from "./category-bar-props";

interface MenuOverviewModalProps extends CategoryBarProps {
  show: boolean;
  onClose: () => void;
  items: readonly DecodedMenuCategory[];
}

/** All categories of the menu, for brands whose menu has no search. */
export const MenuOverviewModal = observer(function MenuOverviewModal(
  props: MenuOverviewModalProps,
) {
  const { show, onClose, items, activeItem, onItemPress } = props;
  const menuList = useMenuList();
  return (
    <Actionsheet isOpen={show} onClose={onClose}>
      <ActionsheetContent hasHandle={false} p={0} variant="topRounded">
        <ActionSheetViewHeader
          onClose={onClose}
          textVariant="sheetTitle"
          titleText="MENU OVERVIEW"
        />
        <ScrollView width="100%">
          {items.map((category) => {
            const { code, name, externalLinkUrl } = category;
            const isActive = code === activeItem;
            const entry = (
              <Pressable
                accessibilityRole="button"
                aria-selected={isActive}
                justifyContent="center"
                key={code}
                minHeight="48px"
                onPress={() => {
                  if (externalLinkUrl) openCategoryPage(menuList, category);
                  else onItemPress(code);
                  onClose();
                }}
                px={6}
              >
                <Text
                  color={isActive ? "modalCategoriesText" : "themeGrey"}
                  fontWeight={isActive ? 500 : 400}
                  textTransform="uppercase"
                >
                  {name}
                </Text>
              </Pressable>
            );
            return externalLinkUrl ? (
              <CategoryPageLink category={category} key={code}>
                {entry}
              </CategoryPageLink>
            ) : (
              entry
            );
          })}
        </ScrollView>
      </ActionsheetContent>
    </Actionsheet>
  );
});
