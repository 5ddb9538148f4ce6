/** Draws one picture after the other, beside the main thread. */
import { parentPort } from "node:worker_threads";

const painters = {
  food: async ({ name }) => (await import("./food/draw-food.mjs")).drawFood(name),
  picture: async (job) => (await import("./pictures/draw-picture.mjs")).drawPicture(job),
};

parentPort.on("message", async (job) => {
  parentPort.postMessage({ file: job.file, picture: await painters[job.painter](job) });
});
