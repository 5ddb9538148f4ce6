import { observer } from "mobx-react-lite";
import moment from "moment-timezone";
import { ScrollView } from "react-native";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { brand } from "../../../../../../../gallery/stage";
import { productDetail } from "../../../../../../../sandbox/domains/menu-records";
import { brands } from "../../../../../../../sandbox/world/brands";
import { catalogueOf, dishId } from "../../../../../../../sandbox/world/menu/catalogue";
import { MenuItemDetail } from "../../item/menu-item-detail";
import { MenuStage } from "../../testing/menu-stage";
import { MenuItemCustomizations } from "./menu-item-customizations";

const Choices = observer(function Choices() {
  const { menuDetailModel } = useMenuList();
  return (
    <ScrollView>
      <MenuItemCustomizations
        onSelect={menuDetailModel.selectOptionBySelectedId}
        properties={menuDetailModel.menuItemSku.properties}
        type="menu-details"
      />
    </ScrollView>
  );
});

const query = new URLSearchParams(location.search);

/** The choices of the dish in the URL's `dish` parameter, such as `&dish=ribeye`. */
export const Dish = () => (
  <MenuStage
    isScreen
    prepare={({ menuDetailModel }) => {
      if (!query.has("no-sheets")) {
        const configs = { supportBottomSheetForModifiers: "true" };
        const concept = { conceptCode: brand };
        menuDetailModel.setAppAttributesData({
          currentConceptCode: brand,
          concept,
          configs,
        } as never);
      }
      const dish = catalogueOf(brands[brand as "PQ"]).dishes.get(
        dishId(query.get("dish") ?? "ribeye"),
      );
      if (!dish) return;
      const table = { now: moment(), origin: location.origin, warnsOfSodium: false };
      menuDetailModel.setMenuItemDetailData(new MenuItemDetail(productDetail(dish, table)));
      menuDetailModel.selectSKU(menuDetailModel.menuItemSkus[0].id);
    }}
  >
    <Choices />
  </MenuStage>
);
