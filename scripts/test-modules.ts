import { drawAssets } from "./lib/prepare.mjs";

/** The code names its pictures in modules that are written; the tests need none of the pictures. */
export const setup = () => drawAssets("--modules");
