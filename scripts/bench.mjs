/** `npm run bench`: the measurements need packages as they load, so these come first. */
import { drawAssets, install } from "./lib/prepare.mjs";

install();
drawAssets();
await import("../bench/all.mjs");
