import { observer } from "mobx-react-lite";
import type { DecodedMenuCategory } from "vornix/features/menu/listing/decoded-menu";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { t } from "vornix/foundation/texts";
import { useIsIdle } from "vornix/widgets/hooks/use-is-idle";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { lazyDialog } from "vornix/widgets/layout/lazy-dialog";
import { IconButton } from "vornix/widgets/small/icon-button";
import type { CategoryBarProps } from "../category-bar/category-bar-props";

/** Preloads while the menu is idle, so that the search opens without delay. */
const MenuSearchModal = lazyDialog(
  async () => (await import("./menu-search-modal")).MenuSearchModal,
);

export interface MenuSearchProps extends CategoryBarProps {
  items: readonly DecodedMenuCategory[];
}

/** The button that opens the menu's search. */
export const MenuSearch = observer(function MenuSearch(props: MenuSearchProps) {
  const { searchModel } = useMenuList();
  const isPhoneApp = useIsPhoneApp();
  const isIdle = useIsIdle();
  const open = () => {
    searchModel.showSearchModal = true;
    if (!isPhoneApp) searchModel.menuSearchIconClickedAnalytics();
  };
  const close = () => {
    searchModel.showSearchModal = false;
  };
  return (
    <>
      <IconButton
        _pressed={{ bg: "themeSectionSeparator" }}
        iconColor="categoriesText"
        iconName={isPhoneApp ? "search-icon-mobile" : "search-icon"}
        iconSize={20}
        label={t("accessibility.button.menu_search", "Search")}
        ml={1}
        onPress={open}
        rounded="full"
      />
      {(isIdle || searchModel.showSearchModal) && (
        <MenuSearchModal {...props} isOpen={searchModel.showSearchModal} onClose={close} />
      )}
    </>
  );
});
