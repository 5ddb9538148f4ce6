import { bar } from "../food/bar.mjs";
import { wines } from "../food/dishes/drinks.mjs";
import { standingBottle, standingGlass } from "../food/standing.mjs";
import { light } from "../relief/scene.mjs";

/* Wine in the half-light of a cellar, for the wine lockers. */

const bottles = {
  red: {},
  old: { color: "#17120f", label: "#d9c8a4", foil: "#2b2622", mark: "#4c3a28" },
  white: { color: "#7f8a45", foil: "#c9a24a", mark: "#6f7d3a" },
  rose: { color: "#d98f82", label: "#fbf3ea", foil: "#e3b7a4", mark: "#b8685c" },
  sparkling: { color: "#26331f", label: "#efe2bd", foil: "#c9a24a", mark: "#86714d" },
};

/** Each thing is [bottle or glass, place from the left to the right]. */
function stand(k, things) {
  for (const [name, x, size = 1] of things)
    if (name.startsWith("glass ")) standingGlass(k, { x, size, ...wines[name.slice(6)] });
    else standingBottle(k, { x, size, ...bottles[name] });
}

/** A slide as high as the phone: the light fades towards the words on its lower half. */
export const slide =
  (...things) =>
  (k) => {
    const { scene } = k;
    const night = light("#120d0b");
    scene.put(
      { x: 0, y: 0, reach: 400, side: 400, ground: 0 },
      () => 0.5,
      (ink) => ink.fill(night, 0),
    );
    scene.within({ x: 0, y: -152, scale: 0.78 }, () => {
      bar(k, "cellar");
      stand(k, things);
    });
    scene.stain({ x: 0, y: 0, reach: 400, side: 400 }, (ink, _, v) =>
      ink.mix(night, Math.min(1, Math.max(0, (v + 120) / 150))),
    );
  };

/** A band above a page, with room for words on its left. */
export const band =
  (...things) =>
  (k) => {
    bar(k, "cellar");
    stand(k, things);
    k.scene.stain({ x: 0, y: 0, reach: 700, side: 300 }, (ink, u) =>
      ink.times(0.45 + 0.55 * Math.min(1, Math.max(0, (u + 180) / 330))),
    );
  };

/** A bottle by itself, upright, as wine lists show it. */
export const bottle = (name) => (k) =>
  k.scene.within({ x: 0, y: 22 }, () => standingBottle(k, bottles[name]));

export const bottleAndGlass = (k) =>
  k.scene.within({ x: 0, y: 22 }, () =>
    stand(k, [
      ["red", -60],
      ["glass red", 66, 0.82],
    ]),
  );
