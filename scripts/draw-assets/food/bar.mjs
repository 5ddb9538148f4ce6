import { noise, rough } from "../relief/noise.mjs";
import { light } from "../relief/scene.mjs";

/** The bar on which drinks stand. */

const bars = {
  cellar: { wall: ["#2b2422", "#5c4334"], top: ["#4a3122", "#2a1a11"], lamp: "#ffce8a" },
  grill: { wall: ["#2d2a2b", "#6b4a36"], top: ["#6a4429", "#3a2415"], lamp: "#ffc27a" },
  trattoria: { wall: ["#7a4a35", "#d9a878"], top: ["#a9784c", "#70472a"], lamp: "#ffe6b8" },
  coast: { wall: ["#5f9db3", "#d8ecec"], top: ["#d3b893", "#a3835c"], lamp: "#ffffff" },
  bakery: { wall: ["#c9b7a6", "#f3ebe0"], top: ["#e6e0d8", "#bfb6aa"], lamp: "#ffffff" },
};

/** A blurred room with its lamps, and the bar in front of it; things stand at a height of 0. */
export function bar({ scene, chance }, place) {
  const { wall, top, lamp } = bars[place];
  const [dark, pale, wood, deep, glow] = [...wall, ...top, lamp].map(light);
  const across = scene.width / 2 / scene.frame.scale;
  const lamps = Array.from({ length: Math.round(across / 22) }, () => ({
    x: chance.around(0, across),
    y: chance.between(-215, 40),
    size: chance.between(12, 34),
    strength: chance.between(0.12, 0.5),
  }));
  scene.put(
    { x: 0, y: 0, reach: across, side: 260, ground: 0 },
    () => 2,
    (ink, u, v) => {
      if (v > 96) {
        // Its far edge is lit; the boards run along it.
        ink.fill(wood, 0.03);
        ink.mix(deep, 0.3 + 0.45 * noise(u / 90, v / 4 + noise(u / 60, 3)) + (v - 96) / 420);
        ink.mix(glow, Math.max(0, 1 - (v - 96) / 5) * 0.35);
        return;
      }
      ink.fill(dark, 0);
      ink.mix(pale, 0.5 + v / 260 + 0.18 * rough(u / 190, v / 150));
      for (const { x, y, size, strength } of lamps) {
        const far = Math.hypot(u - x, v - y) / size;
        if (far < 1.12) ink.mix(glow, strength * Math.min(1, (1.12 - far) * 6));
      }
    },
  );
}
