import type { Moment } from "moment-timezone";
import type { ProductDetail } from "vornix/api/types/menu-details-types";
import type { MenuCategory, MenuProduct } from "vornix/api/types/menu-types";
import type { Category, Dish } from "../world/menu/catalogue";
import { defaultSizeOf, isSimple, price, skusOf } from "../world/menu/configuration";
import { indicators } from "./app-attributes";

/** What a dish's record depends on, besides the dish. */
export interface MenuContext {
  /** The present time, in the restaurant's time zone. */
  now: Moment;
  origin: string;
  warnsOfSodium: boolean;
}

const alcohol: Record<string, string> = {
  liquor: "LIQUOR",
  beer: "BEER",
  wine: "WINE",
  bottle: "WINE",
  flight: "WINE",
};

const week = [1, 2, 3, 4, 5, 6, 7];

function dayParts({ marks }: Dish) {
  if (marks.includes("breakfast")) {
    return week.map((dayName) => ({ dayName, startTime: "07:00:00", endTime: "14:00:00" }));
  }
  if (!marks.includes("lunch")) return [];
  return week.map((dayName) =>
    dayName === 1 || dayName === 7
      ? { dayName, startTime: "00:00:00", endTime: "00:00:00" }
      : { dayName, startTime: "11:00:00", endTime: "15:00:00" },
  );
}

/** Returns the first day for which dishes with a day's notice can be ordered. */
const firstDay = (now: Moment) => now.clone().add(1, "day").startOf("day");

const advanceOrdering = ({ marks }: Dish, now: Moment) =>
  marks.includes("ahead")
    ? [
        {
          startDate: firstDay(now).format(),
          endDate: firstDay(now).add(90, "days").format(),
          advanceOrderMessage: `We need a day to prepare this. Order it for ${firstDay(now).format("dddd, MMMM D")} or later.`,
        },
      ]
    : [];

function badges({ marks, calories, kind }: Dish, warnsOfSodium: boolean) {
  const codes = [...marks];
  if (marks.includes("salt") && warnsOfSodium) codes.push("Sodium Philly");
  if (calories > 100 && calories < 600 && !alcohol[kind]) codes.push("LC");
  return indicators
    .filter(({ indicatorCode }) => codes.includes(indicatorCode))
    .map(({ indicatorCode, imageUrl, longDescription }) => ({
      code: indicatorCode,
      imageUrl,
      legendText: longDescription,
    }));
}

function common(dish: Dish, { now, origin, warnsOfSodium }: MenuContext) {
  const picture = { url: `${origin}/pictures/food/${dish.picture}.webp`, imgAltText: dish.name };
  const isAlcohol = dish.kind in alcohol;
  return {
    id: dish.id,
    displayName: dish.name,
    description: dish.description,
    longDescription: `<p>${dish.description}</p>`,
    price: price(dish.price),
    media: { smallImage: picture, largeImage: picture },
    indicators: badges(dish, warnsOfSodium),
    dayPartInfo: dayParts(dish),
    advanceOrdering: advanceOrdering(dish, now),
    keywords: [dish.category, ...(dish.marks.includes("VG") ? ["Vegetarian"] : [])],
    alcoholSubClassification: alcohol[dish.kind],
    isAlcohol,
    winePairingIds: pairingsOf(dish),
  };
}

/** Returns the pairing codes of a dish. Wines with one of these codes go with it. */
const pairingsOf = ({ category }: Dish) => {
  const codes: Record<string, string[]> = {
    Steaks: ["WP1", "WP2"],
    "From the Grill": ["WP2"],
    Seafood: ["WP3"],
    Pasta: ["WP2", "WP4"],
    Desserts: ["WP5"],
  };
  return codes[category] ?? [];
};

export function productRecord(dish: Dish, context: MenuContext): Omit<MenuProduct, "slug"> {
  const { isAlcohol, ...record } = common(dish, context);
  return {
    ...record,
    nutrition: { cal: `${dish.calories} cal`, fdamessage: "" },
    configs: {
      isAlcohol,
      isOnlineTogoSupported: !dish.marks.includes("dine-in"),
      isBeverageItem: isAlcohol || dish.kind === "drink",
      isSimpleProduct: isSimple(dish),
      isBulkItem: dish.kind === "tray",
      applicableOrderTypes: dish.marks.includes("bar only")
        ? "DINEIN_ONLY"
        : dish.marks.includes("to-go")
          ? "TOGO_ONLY"
          : undefined,
    },
  };
}

export function productDetail(dish: Dish, context: MenuContext): ProductDetail {
  const { isAlcohol, alcoholSubClassification, winePairingIds, ...record } = common(dish, context);
  return {
    ...record,
    seoMetaDescription: dish.description,
    legalDisclaimer: isAlcohol ? "You must be 21 or older to order alcohol." : "",
    nutrition: { fdaMessage: `${dish.calories} cal` },
    displayItemInstruction: true,
    course: { defaultCourse: "DEFAULT_COURSE", alternateCourse: "SECOND_COURSE" },
    configs: {
      defaultSelectedSku: defaultSizeOf(dish),
      isToGoEnabled: !dish.marks.includes("dine-in"),
      displayCourseForOrderAhead: dish.category === "Starters",
    },
    skus: skusOf(dish, context.origin).map((sku) => ({
      ...sku,
      alcoholSubClassification,
      winePairingIds,
      configs: {
        isAlcohol,
        isFoodItem: !isAlcohol && dish.kind !== "drink",
        isBeverageItem: isAlcohol || dish.kind === "drink",
        isCollapsible: false,
      },
      nutritionalInfo: nutritionOf(dish, sku.displayName),
    })),
  };
}

/** Returns made-up nutrition facts. */
function nutritionOf({ name, calories, marks }: Dish, size?: string) {
  const facts = [
    ["Calories", calories, ""],
    ["Total fat", calories * 0.045, " g"],
    ["Saturated fat", calories * 0.016, " g"],
    ["Sodium", marks.includes("salt") ? 2600 : calories * 1.4, " mg"],
    ["Carbohydrates", calories * 0.1, " g"],
    ["Protein", calories * 0.05, " g"],
  ] as const;
  return [
    {
      ingredientName: size && size !== "Regular" ? `${name}, ${size}` : name,
      facts: facts.map(([property, amount, unit]) => ({
        name: property,
        property,
        value: `${Math.round(amount)}${unit}`,
      })),
    },
  ];
}

const banners: Record<string, string> = {
  Soups: "soups",
  Salads: "salads",
  Pasta: "pasta",
  Lunch: "pasta",
  "Family Meals": "catering",
  Steaks: "grill",
  "From the Grill": "grill",
  Seafood: "seafood",
  "Burgers & Sandwiches": "burgers",
  Flatbreads: "pizza",
  "For Children": "children",
  Sides: "sides",
  Desserts: "desserts",
  Brunch: "brunch",
  Catering: "catering",
  "Wine by the Glass": "wine",
  Drinks: "drinks",
  Cocktails: "drinks",
  Beer: "drinks",
  "Happy Hour": "drinks",
};

const bannerOf = ({ source, categories }: Category): string =>
  banners[source] ?? (categories[0] ? bannerOf(categories[0]) : "starters");

const notes: Record<string, string> = {
  Lunch: "Monday to Friday until 3 PM.",
  "Family Meals": "Ready to share, four portions each.",
  Catering: "Order by 5 PM for delivery on the next day.",
};

export function categoryRecord(category: Category, context: MenuContext): MenuCategory {
  const picture = {
    url: `${context.origin}/pictures/food/banner-${bannerOf(category)}.webp`,
    imgAltText: category.name,
  };
  const slug = category.name
    .toLowerCase()
    .replace(/[^a-z0-9 -]/g, "")
    .replace(/ +/g, "-");
  return {
    id: `cat-${slug}`,
    slug,
    displayName: category.name,
    longDescription: notes[category.source] ?? "",
    legalDisclaimer: "",
    media: { smallImage: picture, largeImage: picture },
    subCategories: category.categories.map((sub) => categoryRecord(sub, context)),
    products: category.dishes.map((dish) => ({ ...productRecord(dish, context), slug })),
  };
}
