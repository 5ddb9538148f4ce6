import { observer } from "mobx-react-lite";
import { useRef } from "react";
import type { ScrollView } from "react-native";
import { MenuItemDetail } from "../item/menu-item-detail";
import { dish, group, option, size } from "../item/testing/dish";
import { badge, galleryDish, MenuStage } from "../testing/menu-stage";
import { PlatformSpecificView } from "./choices/platform-specific-view";
import { MenuSummary } from "./menu-summary";
import { OrderInfo } from "./order-info";
import { useIsCurrentDish } from "./place";
import { QuickAddModal } from "./quick-add-modal";

const picture = { url: "/pictures/food/lasagna.webp" };
const beside = ["Caesar Salad", "Garlic Breadsticks", "Minestrone"].map((name) =>
  galleryDish(name, name.toLowerCase().replace(" ", "-")),
);
const onMenu = galleryDish("Lasagna Classico", "lasagna", {
  id: "dish",
  description: "Seven layers, baked this morning.",
  indicators: {
    topIndicators: null,
    bottomIndicators: [badge("vegetarian", "Vegetarian"), badge("light", "Under 600 calories")],
  },
});
const lasagna = dish(
  [
    size("Lunch", 12.49, [
      group(
        "Soup or Salad",
        "required",
        ["Minestrone", "Garden Salad"].map((id) => option(id)),
      ),
    ]),
    size("Dinner", 18.49, [group("Extra Cheese", "many", [option("Parmesan", { price: 1 })])]),
  ],
  {
    displayName: "Lasagna Classico",
    description: "Seven layers, baked this morning.",
    media: { largeImage: picture, smallImage: picture },
    price: { value: 12.49, formattedPrice: "$12.49" },
    displayItemInstruction: true,
    configs: { isToGoEnabled: true },
    legalDisclaimer: "<p>Consuming raw eggs may increase your risk of illness.</p>",
  },
);

const Page = observer(function Page({ isLoading = false }: { isLoading?: boolean }) {
  const scroll = useRef<ScrollView>(null);
  return (
    <>
      <PlatformSpecificView scrollRef={scroll}>
        <MenuSummary itemLoading={isLoading} menuId="dish" navigation={{ push: () => {} }} />
      </PlatformSpecificView>
      {useIsCurrentDish("dish") && <OrderInfo orderType="menu-details" />}
    </>
  );
});

export const Loaded = () => (
  <MenuStage
    isScreen
    prepare={({ menuDetailModel: model, menuListModel }) => {
      const category = { name: "Pasta", code: "pasta", slug: "pasta", icon: "", itemCount: 4 };
      const items = [onMenu, ...beside];
      menuListModel.setCategories([{ ...category, items, subCategories: [] } as never]);
      model.setMenuItemDetailData(new MenuItemDetail(lasagna));
      model.setMenuListData(items);
      model.setRecommendationData(beside);
      model.enableItemLevelInstruction = true;
      model.selectSKU("Dinner");
    }}
  >
    <Page />
  </MenuStage>
);

export const Loading = () => (
  <MenuStage
    isScreen
    prepare={({ menuListModel }) => {
      const category = { name: "Pasta", code: "pasta", slug: "pasta", icon: "", itemCount: 4 };
      menuListModel.setCategories([{ ...category, items: [onMenu], subCategories: [] } as never]);
    }}
  >
    <Page isLoading />
  </MenuStage>
);

export const LoadingFromLink = () => (
  <MenuStage isScreen>
    <Page isLoading />
  </MenuStage>
);

export const Gone = () => (
  <MenuStage isScreen>
    <Page />
  </MenuStage>
);

export const QuickAdd = () => (
  <MenuStage
    isScreen
    prepare={({ menuListModel, menuQuickAddModel }) => {
      menuQuickAddModel.setMenuItemDetailData(new MenuItemDetail(lasagna));
      menuQuickAddModel.selectSKU("Lunch");
      menuListModel.toggleShowQuickAddMenuCustomizationModal(true);
    }}
  >
    <QuickAddModal type="quick-add" />
  </MenuStage>
);

export const EditInCart = () => (
  <MenuStage
    isScreen
    prepare={({ cartModel, menuEditModel }) => {
      const displayName = "Slow-Roasted Prime Rib with Horseradish and Baked Potato";
      menuEditModel.setMenuItemDetailData(new MenuItemDetail({ ...lasagna, displayName }));
      menuEditModel.selectSKU("Lunch");
      cartModel.toggleEditMenuCustomizationModal(true);
    }}
  >
    <QuickAddModal type="edit-cart" />
  </MenuStage>
);

/** A dish for a meal at the restaurant, with the guest's name, the course and paired wines. */
export const OrderedAhead = () => (
  <MenuStage
    isScreen
    prepare={({ menuListModel, menuQuickAddModel: model }, store) => {
      const wines = ["Hill Road Cabernet", "Old Barn Merlot"].map((name, index) => ({
        wineID: name,
        name,
        vintage: "2019",
        varietalName: "Cabernet Sauvignon",
        regionName: "Napa Valley",
        countryName: "USA",
        bottlePrice: 48,
        bottleSize: 750,
        imageUrl: `/pictures/food/${index ? "white-wine" : "red-wine"}.webp`,
      }));
      const wineListModel = { winesObjectForUI: { pairings: { WP1: wines } } };
      store.wineList = { wineListModel, wineListSelectLocation: async () => {} } as never;
      const configs = { isToGoEnabled: true, displayCourseForOrderAhead: true };
      const skus = lasagna.skus.map((sku) => ({ ...sku, winePairingIds: ["WP1"] }));
      model.setMenuItemDetailData(new MenuItemDetail({ ...lasagna, skus, configs }));
      model.setSessionDetails({ displayGuestNameField: true } as never);
      model.setOrderTypeValue({ orderType: 5 });
      model.selectSKU("Dinner");
      menuListModel.toggleShowQuickAddMenuCustomizationModal(true);
    }}
  >
    <QuickAddModal type="quick-add" />
  </MenuStage>
);

export const SoldOut = () => (
  <MenuStage
    isScreen
    prepare={({ menuDetailModel: model }) => {
      model.setMenuItemDetailData(new MenuItemDetail(lasagna));
      model.setUnavailableItemsData({ productsMap: { dish: true }, modifiersMap: {} } as never);
    }}
  >
    <Page />
  </MenuStage>
);

export const ByTelephone = () => (
  <MenuStage
    isScreen
    prepare={({ menuDetailModel: model, orderSettingsModel }) => {
      model.setMenuItemDetailData(new MenuItemDetail(lasagna));
      model.selectSKU("Lunch");
      orderSettingsModel.setRestaurantDetailData({
        ...orderSettingsModel.currentRestaurant,
        features: { onlineTogoEnabled: false },
        contactDetail: { phoneDetail: [{ phoneNumber: "4075550123" }] },
      } as never);
    }}
  >
    <Page />
  </MenuStage>
);
