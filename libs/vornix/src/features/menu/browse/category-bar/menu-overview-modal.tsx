import { observer } from "mobx-react-lite";
import type { DecodedMenuCategory } from "vornix/features/menu/listing/decoded-menu";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { Text } from "vornix/ui/elements/text";
import { Actionsheet, ActionsheetContent } from "vornix/ui/overlay/actionsheet";
import { ActionSheetViewHeader } from "vornix/widgets/sheets/action-sheet-view-header";
import { CategoryPress } from "../category-page";
import type { CategoryBarProps } from "./category-bar-props";

interface MenuOverviewModalProps extends CategoryBarProps {
  show: boolean;
  onClose: () => void;
  items: readonly DecodedMenuCategory[];
}

/** Lists the menu's categories. It replaces the menu's search if that is switched off. */
export const MenuOverviewModal = observer(function MenuOverviewModal(
  props: MenuOverviewModalProps,
) {
  const { show, onClose, items, activeItem, onItemPress } = props;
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
            const { code, name } = category;
            const isActive = code === activeItem;
            return (
              <CategoryPress
                category={category}
                isActive={isActive}
                key={code}
                minHeight="48px"
                onItemPress={onItemPress}
                onLeave={onClose}
                px={6}
              >
                <Text
                  color={isActive ? "modalCategoriesText" : "themeGrey"}
                  fontWeight={isActive ? 500 : 400}
                  textTransform="uppercase"
                >
                  {name}
                </Text>
              </CategoryPress>
            );
          })}
        </ScrollView>
      </ActionsheetContent>
    </Actionsheet>
  );
});
