import { loadAsync } from "expo-font";
import { fonts } from "vornix/assets/packed-brand";

/** Registers fonts under their names. */
export const loadFonts = (files: Record<string, string>) =>
  loadAsync(Object.fromEntries(Object.entries(fonts).filter(([face]) => face in files)));
