import { seeded } from "../relief/random.mjs";
import { Scene } from "../relief/scene.mjs";
import { shade } from "../relief/shade.mjs";
import { encodeWebp } from "../webp.mjs";
import { dishes } from "./menu.mjs";

/** The picture of one dish, 600 by 450 points. */
export function drawFood(name) {
  const scene = new Scene(600, 450);
  scene.frame.scale = 1.14;
  dishes[name][2]({ scene, chance: seeded(name), serving: "table" });
  return encodeWebp(shade(scene), 600, 450);
}
