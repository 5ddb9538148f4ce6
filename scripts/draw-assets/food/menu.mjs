/*
 * Gathers the dish tables of the single modules under their courses, then derives a flat lookup by
 * name and a list for the services' menus. The list takes title and cuisines from each entry,
 * leaves out the drawing part, and splits the cuisines at spaces.
 */
import { brunch } from "./dishes/brunch.mjs";
import { burgers } from "./dishes/burgers.mjs";
import { trays } from "./dishes/catering.mjs";
import { grillKids } from "./dishes/children.mjs";
import { desserts } from "./dishes/desserts.mjs";
import { drinks } from "./dishes/drinks.mjs";
import { pasta } from "./dishes/pasta.mjs";
import { flatbreads, kids } from "./dishes/pizzas.mjs";
import { salads } from "./dishes/salads.mjs";
import { fish, shellfishStarters } from "./dishes/seafood.mjs";
import { sharing } from "./dishes/sharing.mjs";
import { sides } from "./dishes/sides.mjs";
import { soups } from "./dishes/soups.mjs";
import { starters } from "./dishes/starters.mjs";
import { steaks } from "./dishes/steaks.mjs";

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

/**
 * Names should be unique across courses: for a repeated one the later course wins here, while
 * `foodIndex` lists both. The new first object keeps the course tables unchanged.
 */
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
