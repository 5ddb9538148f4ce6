/*
 * Sets up gallery scenes that show parts of the menu without loading anything from a server.
 * `MenuStage` creates a `MenuList`, puts it on the root store and fills in just enough settings
 * and restaurant data, after which a scene can adjust it. `galleryDish` and `badge` build the data
 * that such scenes display.
 */
import { runInAction } from "mobx";
import type { ReactNode } from "react";
import type { Root } from "vornix/core/root";
import { MenuList } from "vornix/features/ordering/menu-list";
import { brand, Stage } from "../../../../../../gallery/stage";
import type { DecodedMenuItem } from "../listing/decoded-menu";

interface MenuStageProps {
  children: ReactNode;
  isScreen?: boolean;
  /**
   * Runs last, inside the same MobX action as the stage's own setup, so it can override anything
   * set there.
   */
  prepare?: (menuList: MenuList, store: Root) => void;
}

/**
 * Only a part of the real attributes, hence the `as never` casts below. The switches and the
 * threshold are strings, not booleans or numbers.
 */
const attributes = {
  currentConceptCode: brand,
  concept: { conceptCode: brand, conceptCodeDesc: "Pennafor" },
  configs: {
    enableDefaultMenu: "true",
    enableMenuDetailsSmartRec: "true",
    productDetailsSmartRecThreshold: "4",
    itemLevelInstructions: "true",
  },
};

const restaurant = {
  restaurantNumber: 1001,
  atgRestaurantId: "1001",
  restaurantName: "Orlando",
  enableItemLevelInstruction: true,
  features: { onlineTogoEnabled: true },
};

/** The gallery's stage, with a menu store for which a restaurant is chosen. */
export const MenuStage = ({ prepare, ...stage }: MenuStageProps) => (
  <Stage
    {...stage}
    prepare={(store) =>
      runInAction(() => {
        const menuList = new MenuList(store);
        // Widgets find the store through the root, so it has to stand there before they render;
        // `useMenuList` throws without it.
        store.menuList = menuList;
        const models = [
          menuList.menuListModel,
          menuList.menuDetailModel,
          menuList.menuQuickAddModel,
        ];
        // Only these three models and the store itself get the attributes. A scene that needs them
        // in another model has to pass them on in its `prepare`.
        for (const model of models) model.setAppAttributesData(attributes as never);
        menuList.appAttributes = attributes as never;
        menuList.orderSettingsModel.setRestaurantDetailData(restaurant as never);
        prepare?.(menuList, store);
      })
    }
  />
);

/** Creates a dish of the menu. `picture` is the name of one of the sandbox's pictures. */
export const galleryDish = (
  name: string,
  picture: string,
  more: Partial<DecodedMenuItem> = {},
): DecodedMenuItem => ({
  id: name,
  code: name,
  name,
  slug: `menu/${name}`,
  breadCrumbSlug: "starters",
  price: 12.49,
  displayPrice: "$12.49",
  imageUrl: `/pictures/food/${picture}.webp`,
  isAlcohol: false,
  toolTipMessage: "",
  isFavourite: false,
  isUnavailable: false,
  unAvailableMessage: "",
  isSuggested: false,
  isNew: false,
  isBeverageItem: false,
  isPriceHidden: false,
  sodiumIndicator: null,
  isAdvanceOrderingProduct: false,
  isDineInOnly: false,
  isComplex: true,
  isSimpleProduct: false,
  indicators: { topIndicators: null, bottomIndicators: [] },
  ...more,
});

/**
 * The code follows the name unless it is given: `badge("spicy", "Hot")` has the code "spicy" and
 * the icon `/indicators/spicy.svg`.
 */
export const badge = (name: string, tooltipText: string, indicatorCode = name) => ({
  iconUrl: `/indicators/${name}.svg`,
  tooltipText,
  indicatorCode,
});
