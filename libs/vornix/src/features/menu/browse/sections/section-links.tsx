import { observer } from "mobx-react-lite";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import type { DecodedMenuCategory } from "vornix/features/menu/listing/decoded-menu";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { ERROR_STRINGS } from "vornix/foundation/error-texts";
import { handle } from "vornix/foundation/handle";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { LinkComp } from "vornix/widgets/tracking/link-comp";
import { CategoryPageLink, openCategoryPage } from "../category-page";

const SectionLink = ({ children, onPress }: { children: string; onPress: () => void }) => (
  <Pressable
    accessibilityRole="link"
    alignSelf="center"
    justifyContent="center"
    minHeight="44px"
    onPress={onPress}
    px={4}
  >
    <Text color="categoriesHeadingColor" textAlign="center" underline>
      {children}
    </Text>
  </Pressable>
);

/** Leads to the page of the web site that holds a category's dishes. */
export function HappyHourMenuLink({ category }: { category: DecodedMenuCategory }) {
  const menuList = useMenuList();
  const text = t("label.happyhour.goto", "See the menu on our web site");
  return (
    <CategoryPageLink category={category}>
      <SectionLink onPress={() => openCategoryPage(menuList, category)}>{text}</SectionLink>
    </CategoryPageLink>
  );
}

/** Leads to the wines of the chosen restaurant. */
export const ExternalWineListLink = observer(function ExternalWineListLink() {
  const root = useStore();
  const { menuListModel, orderSettingsModel, isApp } = useMenuList();
  const { restaurantNumber = "" } = orderSettingsModel.currentRestaurant ?? {};
  const text = t("label.externalWine.description", "View your location's wine list.");
  return (
    <LinkComp
      href={`${menuListModel.externalWineListUrl?.url}/${restaurantNumber}`}
      target="_blank"
    >
      <SectionLink onPress={() => void (isApp && openWineList(root))}>{text}</SectionLink>
    </LinkComp>
  );
});

async function openWineList({ appMessages, menuList, platformUtil, wineList }: Root) {
  const restaurant = menuList?.orderSettingsModel.currentRestaurant;
  if (restaurant && wineList) {
    const [failure] = await handle(wineList.wineListSelectLocation(restaurant.restaurantNumber));
    if (failure) {
      const title = ERROR_STRINGS.SORRY_SOMETHING_WENT_WRONG;
      appMessages.showError(title, "Couldn't fetch Wine List", null, { okBtnText: "Okay" });
      return;
    }
  }
  platformUtil.navigateToRoute("/WineListLocation");
}
