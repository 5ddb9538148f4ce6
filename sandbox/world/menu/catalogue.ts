/*
 * Builds the dishes from the menu tables and gives each brand a catalogue with its own categories
 * and prices. While the module loads, the tables are read first, then lunch, family and happy hour
 * variants are derived from them, and last the lookup from code to id is made. That order matters,
 * since each step reads what the one before it stored. Catalogues are built on request and then
 * kept.
 */
import type { Brand } from "../brands";
import { listOf, readTable } from "../table";
import { dishes as tables } from "./dishes";
import { outlineOf, type Section } from "./menus";

export interface Dish {
  /** The services' id, such as "prod1001". */
  id: string;
  /** The sandbox's own id, such as "minestrone". */
  code: string;
  picture: string;
  name: string;
  price: number;
  calories: number;
  kind: string;
  marks: string[];
  description: string;
  /** The category in `dishes.ts`. */
  category: string;
}

export interface Category {
  name: string;
  source: string;
  /**
   * Empty if the category has subcategories, which then hold the dishes.
   */
  dishes: Dish[];
  categories: Category[];
}

interface Catalogue {
  categories: Category[];
  dishes: Map<string, Dish>;
}

const codes = new Map<string, string>();

function newId(code: string) {
  // Counts up from prod1001 in the order of creation. Inserting a dish into a table therefore
  // shifts the ids of all dishes after it.
  const id = `prod${1001 + codes.size}`;
  codes.set(id, code);
  return id;
}

const sources = new Map(
  Object.entries(tables).map(([category, table]): [string, Dish[]] => [
    category,
    readTable(table).map(([code, name, price, calories, kind, marks, description]) => ({
      id: newId(code),
      code,
      picture: code,
      name,
      kind,
      description,
      category,
      price: Number(price),
      calories: Number(calories),
      marks: listOf(marks),
    })),
  ]),
);

const familyCategories = [
  "Pasta",
  "From the Grill",
  "Seafood",
  "Flatbreads",
  "Starters",
  "Soups",
  "Salads",
  "Sides",
];

/**
 * Copies the dishes of existing categories under a prefixed code, such as "lunch-minestrone". A
 * category without a table adds nothing. The picture stays that of the original dish unless the
 * change replaces it.
 */
const varied = (prefix: string, categories: string[], change: (dish: Dish) => Partial<Dish>) =>
  categories.flatMap((category) =>
    (sources.get(category) ?? []).map((dish) => {
      const code = `${prefix}-${dish.code}`;
      // The id and code come last, so a change can't override them.
      return { ...dish, ...change(dish), id: newId(code), code };
    }),
  );

// Prices stay unrounded here, because catalogueOf rounds after applying the brand's level. A dish
// of 20 becomes 14.4, which is sold for 14.49 at level 1.
sources.set(
  "Lunch",
  varied("lunch", ["Pasta", "Salads", "From the Grill"], (dish) => ({
    name: `Lunch ${dish.name}`,
    price: dish.price * 0.72,
    calories: Math.round(dish.calories * 0.7),
    marks: [...dish.marks.filter((mark) => mark !== "GF"), "lunch"],
  })),
);
sources.set(
  "Family Meals",
  varied("family", familyCategories, (dish) => ({
    name: `${dish.name} for Four`,
    price: dish.price * 3.3,
    calories: dish.calories * 4,
    kind: "simple",
    marks: ["to-go"],
    description: `${dish.description} Packed for the family table.`,
  })),
);
sources.set(
  "Happy Hour",
  varied("happy", ["Starters", "Cocktails", "Beer"], (dish) => ({
    price: dish.price * 0.6,
    marks: ["bar only"],
  })),
);

/**
 * Has to follow the last variant. Dishes added to the sources after this would be unknown to
 * dishId.
 */
const ids = new Map([...codes].map(([id, code]) => [code, id]));

/** Returns the services' id of a dish by its code, such as "minestrone". */
export function dishId(code: string) {
  const id = ids.get(code);
  if (!id) throw new Error(`No dish is called ${code}`);
  return id;
}

/**
 * Returns undefined for an unknown id, whereas dishId throws for an unknown code.
 */
export const dishCode = (id: string) => codes.get(id);

/** Rounds a price so that it ends in .49 or .99. */
const priced = (value: number) => Math.max(Math.round(value * 2) / 2, 1) - 0.01;

/**
 * Kept by brand name, so PQ and PQC share one catalogue.
 */
const catalogues = new Map<string, Catalogue>();

/** Returns a brand's dishes with its own categories and prices. */
export function catalogueOf(brand: Brand): Catalogue {
  const known = catalogues.get(brand.name);
  if (known) return known;
  const all = new Map<string, Dish>();
  // Calls itself for subsections, and reads dishes just for sections that have none. An unknown
  // source gives an empty category.
  const read = ({ name, source, sections }: Section): Category => ({
    name,
    source,
    categories: sections.map(read),
    dishes: (sections.length ? [] : (sources.get(source) ?? [])).map((dish) => {
      // Copies the dish, because the sources are shared by all brands. Writing the price back
      // would multiply one brand's level into the next one's prices.
      const own = { ...dish, price: priced(dish.price * brand.priceLevel) };
      all.set(own.id, own);
      return own;
    }),
  });
  const catalogue = { categories: outlineOf(brand).map(read), dishes: all };
  catalogues.set(brand.name, catalogue);
  return catalogue;
}
