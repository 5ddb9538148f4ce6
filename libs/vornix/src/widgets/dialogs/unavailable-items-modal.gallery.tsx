import { runInAction } from "mobx";
import type { Root } from "vornix/core/root";
import { Stage } from "../../../../../gallery/stage";
import LunchIssueModal from "./unavailable-items-modal";

const nothing = () => {};
const names = [
  "Chicken & Gnocchi Soup",
  "Donaudampfschifffahrtsgesellschaftskapitänsschnitzel mit lauwarmem Kartoffelsalat",
  "Tiramisu",
  "Lasagna",
  "Caesar Salad",
  "Garlic Breadsticks",
  "Key Lime Pie",
  "Iced Tea",
];
const pictures = ["/pictures/food/chicken-gnocchi-soup.webp", undefined, "/pictures/no-such.png"];

const prepare = (count: number) => (store: Root) =>
  runInAction(() => {
    const menulistItems = names.map((name, index) => ({
      id: name,
      name,
      imageUrl: pictures[index],
    }));
    const unavailableItemsModel = {
      unavailableProducts: {
        unAvailableItems: [],
        errorMessage: "Some dishes of your cart are only served at lunch.",
      },
      productsID: [names[0], ...names.slice(0, count)],
      displayUnavailableItemIssueModal: true,
      setDisplayUnavailableItemIssueModal: nothing,
      setUnavailableProducts: nothing,
    };
    store.menuList = {
      menuListModel: { menulistItems },
      unavailableItemsModel,
    } as unknown as Root["menuList"];
  });

export const Few = () => (
  <Stage isScreen prepare={prepare(3)}>
    <LunchIssueModal />
  </Stage>
);

export const Many = () => (
  <Stage isScreen prepare={prepare(8)}>
    <LunchIssueModal />
  </Stage>
);
