import { loadAsync } from "expo-font";
import { faces } from "vornix/assets/packed-brand";

/** Registers fonts under their names. A build contains only its own brand's. */
export const loadFonts = (files: Record<string, string>) =>
  loadAsync(Object.fromEntries(Object.entries(faces).filter(([face]) => face in files)));
