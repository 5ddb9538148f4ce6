import type { Brand } from "../brands";

/*
 * The menus of the brands. Each line is a category, indented under its parent. "Appetizers <
 * Starters" shows the dishes of "Starters" under the heading "Appetizers".
 *
 * Don't begin a menu with "Lunch", "Happy Hour" or "Family Meals": their dishes can't always be
 * ordered. "Happy Hour" needs a subcategory: without one, the app shows its dishes instead of a
 * link to its web page.
 */

const grill = `
Starters
Salads
Soups
Fire & Coals
  From the Grill
  Steaks
  Seafood
Burgers & Sandwiches
Flatbreads
Brunch
For Children
Sides
Desserts
Drinks
Bar
  Cocktails
  Beer
  Wine by the Glass`;

const steaksAndChops = `
Appetizers < Starters
Soups & Salads
  Soups
  Salads
Steaks & Chops
  Steaks
  From the Grill
Seafood
Sides
Desserts
Bar
  Cocktails
  Wine by the Glass
  Beer
Drinks`;

const menus: Record<string, string> = {
  Pennafor: `
Soups & Salads
  Soups
  Salads
Starters
Pasta
Mains
  From the Grill
  Steaks
  Seafood
Burgers & Sandwiches
Flatbreads
Lunch
Brunch
Family Meals
For Children
Sides
Desserts
Wine & Drinks
  Drinks
  Something Stronger
    Wine by the Glass
    Cocktails
    Beer
Catering`,
  Dunmarrow: `
Appetizers < Starters
Soups & Salads
  Soups
  Salads
Burgers & Sandwiches
Home Cooking
  Pasta
  From the Grill
  Steaks
Breakfast < Brunch
Lunch
For Children
Sides
Pies & Cakes < Desserts
Drinks
Bar
  Cocktails
  Beer
  Wine by the Glass`,
  Fenwise: grill,
  Mallowmere: `
Appetizers < Starters
Beer
Steaks
Ribs, Chicken & More < From the Grill
Seafood
Burgers & Sandwiches
Soups & Salads
  Soups
  Salads
For Children
Sides
Desserts
Drinks
Bar
  Cocktails
  Wine by the Glass
Catering
Happy Hour
  Small Plates & Drinks < Happy Hour`,
  Quarrington: steaksAndChops,
  "Ambervale 38": `
Starters
Burgers & Sandwiches
Flatbreads
Mains
  From the Grill
  Steaks
  Seafood
Lunch
Salads & Soups
  Salads
  Soups
For Children
Sides
Desserts
Cocktails & Wine
  Cocktails
  Wine by the Glass
Drinks
Happy Hour
  Small Plates & Drinks < Happy Hour`,
  Ulverdan: steaksAndChops,
  Nuvamar: `
Small Plates < Starters
Flatbreads
Soups & Salads
  Soups
  Salads
Mains
  From the Grill
  Steaks
  Seafood
Small Indulgences < Desserts
For Children
Drinks
Wine by the Glass
Happy Hour
  Small Plates & Drinks < Happy Hour`,
  Ironwyke: `
Starters
Long Drinks < Cocktails
Seafood
From the Fire < From the Grill
Burgers & Tacos < Burgers & Sandwiches
Island Salads < Salads
Soups
For Children
Sides
Desserts
Drinks
Beer`,
  Jarrowick: grill,
  Wenjarra: steaksAndChops.replace("\n  Wine by the Glass", ""),
};

export interface Section {
  name: string;
  /** The text after "<" in the menu, or else the name. */
  source: string;
  sections: Section[];
}

/** Returns a brand's menu as a tree. */
export function outlineOf({ name }: Brand): Section[] {
  const root: Section = { name: "", source: "", sections: [] };
  const open = [root];
  for (const line of menus[name].trim().split("\n")) {
    const depth = (line.length - line.trimStart().length) / 2;
    const [title, source = title] = line.split("<").map((part) => part.trim());
    const section: Section = { name: title, source, sections: [] };
    open[depth].sections.push(section);
    open[depth + 1] = section;
  }
  return root.sections;
}
