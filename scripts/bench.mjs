/** `npm run bench`: the measurements need packages as they load, so these come first. */
import { install } from "./lib/prepare.mjs";

install();
await import("../bench/all.mjs");
