import { observer } from "mobx-react-lite";
import type { DecodedMenuCategory } from "vornix/features/menu/listing/decoded-menu";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { useIsPlatformMobile } from "vornix/widgets/hooks/use-is-platform-mobile";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import type { CategoryBarProps } from "../category-bar/category-bar-props";
import { MenuSearchModal } from "./menu-search-modal";

export interface MenuSearchProps extends CategoryBarProps {
  items: readonly DecodedMenuCategory[];
}

/** The magnifying glass that opens the search of the menu. */
export const MenuSearch = observer(function MenuSearch(props: MenuSearchProps) {
  const { searchModel } = useMenuList();
  const isPhoneApp = useIsPlatformMobile();
  const open = () => {
    searchModel.showSearchModal = true;
    if (!isPhoneApp) searchModel.menuSearchIconClickedAnalytics();
  };
  return (
    <>
      <Pressable
        _pressed={{ bg: "themeSectionSeparator" }}
        accessibilityLabel={t("accessibility.button.menu_search", "Search")}
        accessibilityRole="button"
        alignItems="center"
        boxSize="44px"
        justifyContent="center"
        ml={1}
        onPress={open}
        rounded="full"
      >
        <BrandIcon
          alt=""
          fill="categoriesText"
          height={20}
          iconName={isPhoneApp ? "search-icon-mobile" : "search-icon"}
          width={20}
        />
      </Pressable>
      <MenuSearchModal {...props} />
    </>
  );
});
