import { trays } from "./dishes/catering.mjs";
import { drinks } from "./dishes/drinks.mjs";
import { burgers, grillKids, sharing, sides, steaks } from "./dishes/grill.mjs";
import { flatbreads, kids, pasta, starters } from "./dishes/italian.mjs";
import { salads, soups } from "./dishes/salads-and-soups.mjs";
import { fish, shellfishStarters } from "./dishes/seafood.mjs";
import { brunch, desserts } from "./dishes/sweet.mjs";

/** Every dish by its course: name: [title, cuisines, how to draw it]. */
export const courses = {
  salad: salads,
  soup: soups,
  starter: { ...starters, ...sharing, ...shellfishStarters },
  pasta,
  grill: steaks,
  seafood: fish,
  burger: burgers,
  pizza: flatbreads,
  children: { ...kids, ...grillKids },
  side: sides,
  dessert: desserts,
  drink: drinks,
  brunch,
  catering: trays,
};

export const dishes = Object.assign({}, ...Object.values(courses));

/** What the sandbox services pick their menus' pictures from. */
export const foodIndex = Object.entries(courses).flatMap(([course, table]) =>
  Object.entries(table).map(([name, [title, cuisines]]) => ({
    name,
    title,
    course,
    cuisines: cuisines.split(" "),
  })),
);
