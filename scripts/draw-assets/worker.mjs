/** Draws one picture after the other, beside the main thread. */
import { parentPort } from "node:worker_threads";

const painters = {
  food: async (name) => (await import("./food/draw-food.mjs")).drawFood(name),
  brand: async (name, code) =>
    (await import("./pictures/draw-picture.mjs")).drawPicture(name, code),
};

parentPort.on("message", async ({ painter, name, code, file }) => {
  parentPort.postMessage({ file, picture: await painters[painter](name, code) });
});
