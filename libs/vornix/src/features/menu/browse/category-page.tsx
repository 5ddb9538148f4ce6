import { observer } from "mobx-react-lite";
import type { DecodedMenuCategory } from "vornix/features/menu/listing/decoded-menu";
import { siteAddress } from "vornix/features/menu/site-address";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Pressable, type PressableProps } from "vornix/ui/elements/pressable";
import { useSiteLink } from "vornix/widgets/tracking/use-site-link";

/** Returns the address of a category's web page. */
export function categoryPage(
  { orderSettingsModel }: MenuList,
  category: DecodedMenuCategory,
): string {
  const { slug, externalLinkUrl = "" } = category;
  return (slug === "happy-hour" && orderSettingsModel.happyHourLink) || externalLinkUrl;
}

/** Returns the props of a button that opens the category's web page. */
export function useCategoryPage(category: DecodedMenuCategory, onLeave?: () => void) {
  const menuList = useMenuList();
  const page = categoryPage(menuList, category);
  return useSiteLink(page, {
    onPress: onLeave,
    inApp() {
      onLeave?.();
      void menuList.rootStore.platformUtil.openLink(siteAddress(page));
    },
  });
}

interface CategoryPressProps extends PressableProps {
  category: DecodedMenuCategory;
  /** Whether this is the menu's current category. */
  isActive: boolean;
  /** Scrolls the menu to a category. */
  onItemPress: (code: string) => void;
  /** Called first when the button is pressed, for example to close a dialog. */
  onLeave?: () => void;
}

/** A button that scrolls the menu to a category, or opens the category's web page. */
export const CategoryPress = observer(function CategoryPress(props: CategoryPressProps) {
  const { category, isActive, onItemPress, onLeave, ...look } = props;
  const page = useCategoryPage(category, onLeave);
  const goTo = () => {
    onLeave?.();
    onItemPress(category.code);
  };
  return (
    <Pressable
      aria-selected={isActive}
      justifyContent="center"
      {...look}
      {...(category.externalLinkUrl ? page : { onPress: goTo })}
    />
  );
});
