/** `npm run bench`. Installs the packages before it imports the measurements, which need them. */
import { install } from "./lib/prepare.mjs";

install();
await import("../bench/all.mjs");
