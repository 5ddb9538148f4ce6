import type { Brand } from "../brands";
import { listOf, readTable } from "../table";
import { dishes as tables } from "./dishes";
import { outlineOf, type Section } from "./menus";

export interface Dish {
  id: string;
  picture: string;
  name: string;
  price: number;
  calories: number;
  kind: string;
  marks: string[];
  description: string;
  /** The category that it belongs to in the kitchen. */
  category: string;
}

export interface Category {
  name: string;
  source: string;
  dishes: Dish[];
  categories: Category[];
}

interface Catalogue {
  categories: Category[];
  dishes: Map<string, Dish>;
}

const sources = new Map(
  Object.entries(tables).map(([category, table]): [string, Dish[]] => [
    category,
    readTable(table).map(([id, name, price, calories, kind, marks, description]) => ({
      ...{ id, picture: id, name, kind, description, category },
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

const varied = (categories: string[], change: (dish: Dish) => Partial<Dish>) =>
  categories.flatMap((category) =>
    (sources.get(category) ?? []).map((dish) => ({ ...dish, ...change(dish) })),
  );

sources.set(
  "Lunch",
  varied(["Pasta", "Salads", "From the Grill"], (dish) => ({
    id: `lunch-${dish.id}`,
    name: `Lunch ${dish.name}`,
    price: dish.price * 0.72,
    calories: Math.round(dish.calories * 0.7),
    marks: [...dish.marks.filter((mark) => mark !== "GF"), "lunch"],
  })),
);
sources.set(
  "Family Meals",
  varied(familyCategories, (dish) => ({
    id: `family-${dish.id}`,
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
  varied(["Starters", "Cocktails", "Beer"], (dish) => ({
    id: `happy-${dish.id}`,
    price: dish.price * 0.6,
    marks: ["bar only"],
  })),
);

/** Prices end in 49 or 99, as they do on every menu. */
const priced = (value: number) => Math.max(Math.round(value * 2) / 2, 1) - 0.01;

const catalogues = new Map<string, Catalogue>();

/** What a brand serves, with its own categories and prices. */
export function catalogueOf(brand: Brand): Catalogue {
  const known = catalogues.get(brand.name);
  if (known) return known;
  const all = new Map<string, Dish>();
  const read = ({ name, source, sections }: Section): Category => ({
    ...{ name, source },
    categories: sections.map(read),
    dishes: (sections.length ? [] : (sources.get(source) ?? [])).map((dish) => {
      const own = { ...dish, price: priced(dish.price * brand.priceLevel) };
      all.set(own.id, own);
      return own;
    }),
  });
  const catalogue = { categories: outlineOf(brand).map(read), dishes: all };
  catalogues.set(brand.name, catalogue);
  return catalogue;
}
