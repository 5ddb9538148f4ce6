import { observer } from "mobx-react-lite";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import type { DecodedMenuCategory } from "vornix/features/menu/listing/decoded-menu";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { ERROR_STRINGS } from "vornix/foundation/error-texts";
import { handle } from "vornix/foundation/handle";
import { t } from "vornix/foundation/texts";
import { Pressable, type PressableProps } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { useCategoryPage } from "../category-page";

interface SectionLinkProps extends PressableProps {
  children: string;
  textTransform?: "capitalize";
}

const SectionLink = ({ children, textTransform, ...link }: SectionLinkProps) => (
  <Pressable
    accessibilityRole="link"
    alignSelf="center"
    justifyContent="center"
    minHeight="44px"
    px={4}
    {...link}
  >
    <Text color="categoriesHeadingColor" textAlign="center" textTransform={textTransform} underline>
      {children}
    </Text>
  </Pressable>
);

/** A link to the web page of a category. */
export const HappyHourMenuLink = observer(({ category }: { category: DecodedMenuCategory }) => (
  <SectionLink textTransform="capitalize" {...useCategoryPage(category)}>
    {t("label.happyhour.goto", "See the menu on our web site")}
  </SectionLink>
));

export const ExternalWineListLink = observer(function ExternalWineListLink() {
  const root = useStore();
  const { menuListModel, orderSettingsModel, isApp } = useMenuList();
  const { restaurantNumber = "" } = orderSettingsModel.currentRestaurant ?? {};
  const text = t("label.externalWine.description", "View your location's wine list.");
  const link = isApp
    ? { onPress: () => void openWineList(root) }
    : {
        href: `${menuListModel.externalWineListUrl?.url}/${restaurantNumber}`,
        hrefAttrs: { target: "_blank" },
      };
  return <SectionLink {...link}>{text}</SectionLink>;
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
