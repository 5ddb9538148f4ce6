import { observer } from "mobx-react-lite";
import type { DecodedMenuCategory } from "vornix/features/menu/listing/decoded-menu";
import { siteAddress } from "vornix/features/menu/site-address";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { Pressable, type PressableProps } from "vornix/ui/elements/pressable";
import { useSiteLink } from "vornix/widgets/tracking/use-site-link";

/** Some brands tell of a category on a page of their web site; each restaurant has its happy hour. */
export function categoryPage(
  { orderSettingsModel }: MenuList,
  category: DecodedMenuCategory,
): string {
  const { slug, externalLinkUrl = "" } = category;
  return (slug === "happy-hour" && orderSettingsModel.happyHourLink) || externalLinkUrl;
}

/** Makes a button lead to that page, which the app opens in the browser. */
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
  /** Whether the guest is at it. */
  isActive: boolean;
  /** Takes the guest to a category of the menu. */
  onItemPress: (code: string) => void;
  /** Closes what the categories are listed in. */
  onLeave?: () => void;
}

/** Leads to a category: in the menu, or on its own page. */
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
