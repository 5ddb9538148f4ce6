import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import type { DecodedMenuItem } from "../../listing/decoded-menu";
import { badge, galleryDish, MenuStage } from "../../testing/menu-stage";
import { MenuItemCardHorizontal } from "../../web/menu-item-card-horizontal";
import { cardOf } from "./card-props";
import { MenuItemCard } from "./menu-item-card";
import { MenuListingList } from "./menu-listing-list";
import { MenuListingView } from "./menu-listing-view";
import { RecommendationsSlider } from "./recommendations-slider";

const vegetarian = badge("vegetarian", "Vegetarian");
const light = badge("light", "Under 600 calories");
const spicy = badge("spicy", "Spicy");
const badges = (bottom: object[], top?: string, code = "NI") =>
  ({
    indicators: {
      topIndicators: top ? badge("new", top, code) : null,
      bottomIndicators: bottom,
    },
  }) as Partial<DecodedMenuItem>;

const dishes = [
  galleryDish("Caprese", "caprese-salad", badges([vegetarian, light], "NEW")),
  galleryDish("Slow-Roasted Prime Rib with Horseradish and Baked Potato", "prime-rib", {
    displayPrice: "Starting at $27.99",
    ...badges([], "GUEST FAVORITE", "GF"),
  }),
  galleryDish("Chicken Wings", "chicken-wings", {
    displayPrice: "$12.99 - $18.99",
    isSuggested: true,
    ...badges([spicy]),
  }),
  galleryDish("Loaded Nachos", "no-such-picture", {
    sodiumIndicator: badge("sodium", "Warning: the sodium content of this item is high."),
    ...badges([spicy, vegetarian, light]),
  }),
  galleryDish("Beef Stew", "beef-stew", { isUnavailable: true, ...badges([light]) }),
  galleryDish("Oysters on the Half Shell", "oysters", { isDineInOnly: true }),
  galleryDish("Orchard Wheat", "draft-beer", { isAlcohol: true, toolTipMessage: "DINE IN ONLY" }),
  galleryDish("Lasagna Classico", "lasagna", { displayPrice: "", imageUrl: undefined }),
];

export const Grid = () => (
  <MenuStage>
    <HStack flexWrap="wrap" justifyContent="space-between">
      {dishes.map((dish) => (
        <Box key={dish.id} mb={3} width="48%">
          <MenuItemCard {...cardOf(dish)} inMobileView isImageDisplayed onAddBtnPress={() => {}} />
        </Box>
      ))}
    </HStack>
  </MenuStage>
);

export const Wide = () => (
  <MenuStage>
    {dishes.map((dish) => (
      <Box key={dish.id} m={3} width="516px">
        <MenuItemCardHorizontal {...cardOf(dish)} isImageDisplayed onAddBtnPress={() => {}} />
      </Box>
    ))}
  </MenuStage>
);

const described = dishes.slice(0, 6).map((dish, index) => ({
  ...dish,
  longDescription: "<p>Marbled, and <b>better</b> for it, with its own juices and a potato.</p>",
  winePairingIds: index === 1 ? ["WP1"] : undefined,
}));

export const List = () => (
  <MenuStage
    prepare={(_, store) => {
      const wines = [{ wineID: "1", name: "Hill Road Cabernet 2019" }];
      const wineListModel = { winesObjectForUI: { pairings: { WP1: wines } } };
      store.wineList = { wineListModel, wineListSelectLocation: async () => {} } as never;
    }}
  >
    <MenuListingList items={described} />
  </MenuStage>
);

export const Beers = () => (
  <MenuStage>
    <MenuListingView
      isCategoryListView
      items={[
        galleryDish("Harbor Light", "", {
          fields: ["Pilsner", "ABV 4.9%", "Portland, ME"],
          longDescription: "Crisp, with a dry finish. Brewed by the harbor since 1987, by hand.",
        }),
      ]}
    />
  </MenuStage>
);

export const BesideTheCart = () => (
  <MenuStage isScreen>
    <Box bg="role.backdrop" flex={1} justifyContent="center">
      <RecommendationsSlider from="upsell-recommendation" items={dishes} showCarousel />
    </Box>
  </MenuStage>
);

export const InSearch = () => (
  <MenuStage isScreen>
    <RecommendationsSlider isMenuSearch items={dishes} />
  </MenuStage>
);
