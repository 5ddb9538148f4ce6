import { seeded } from "../relief/random.mjs";
import { Scene } from "../relief/scene.mjs";
import { shade } from "../relief/shade.mjs";
import { encodeWebp } from "../webp.mjs";
import { dishes } from "./menu.mjs";

/** The picture of one dish. It fills a wide window, too, above the dish's own page. */
export function drawFood(name) {
  const scene = new Scene(800, 600);
  scene.frame.scale = 1.52;
  dishes[name][2]({ scene, chance: seeded(name), serving: "table" });
  return encodeWebp(shade(scene, { smooth: true }), 800, 600);
}
