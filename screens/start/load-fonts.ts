import { loadAsync } from "expo-font";
import { faces } from "vornix/assets/packed-brand";

/** Makes faces known under their names. A build holds those of its own brand. */
export const loadFonts = (files: Record<string, string>) =>
  loadAsync(Object.fromEntries(Object.entries(faces).filter(([face]) => face in files)));
