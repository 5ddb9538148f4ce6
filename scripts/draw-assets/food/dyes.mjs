import { noise, rough } from "../relief/noise.mjs";
import { light } from "../relief/scene.mjs";

/** Ways to colour a thing. Each gives a function that a shape calls for every point of it. */

export const plain = (color, gloss = 0.12) => {
  const base = light(color);
  return (ink) => ink.fill(base, gloss);
};

/** Two colours in patches of a size. */
export const mottled = (color, other, size, { gloss = 0.15, share = 0.5, seed = 0 } = {}) => {
  const base = light(color);
  const patch = light(other);
  return (ink, u, v) => {
    ink.fill(base, gloss);
    ink.mix(patch, share + rough(u / size + seed, v / size + seed * 2.3) * 0.9);
  };
};

/** Lighter in the middle, darker to the edge, as what was browned in an oven. */
export const baked = (color, crust, radius, { gloss = 0.15, seed = 0, grain = 9 } = {}) => {
  const base = light(color);
  const brown = light(crust);
  return (ink, u, v) => {
    const out = Math.hypot(u, v) / radius;
    ink.fill(base, gloss);
    ink.mix(brown, out ** 2.2 * 0.85 + rough(u / grain + seed, v / grain) * 0.45);
  };
};

/** Dark stripes of a grill over another colouring. */
export const grilled = (
  under,
  { gap = 24, width = 4, color = "#1d0f08", seed = 0, cross = false } = {},
) => {
  const char = light(color);
  const stripe = (way, side) => {
    const off = Math.abs(((way + 5000 + noise(side / 30, seed) * 3) % gap) - gap / 2);
    return off < width ? 0.9 * (1 - (off / width) ** 3) : 0;
  };
  return (ink, u, v, rise) => {
    under(ink, u, v, rise);
    const burnt = Math.max(
      stripe(u * 0.8 + v * 0.6, v),
      cross ? stripe(v * 0.8 - u * 0.6, u) * 0.8 : 0,
    );
    ink.mix(char, burnt * (0.75 + 0.25 * rough(u / 6, v / 6)));
  };
};
