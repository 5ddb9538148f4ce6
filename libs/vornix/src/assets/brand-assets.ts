import type { ImageSourcePropType } from "react-native";
import { brandIcons } from "./brand-icons";
import { commonImages, conceptCode, images, look } from "./build-brand";
import type { IconComponent } from "./icon";

export type BrandEntry = {
  images: Record<string, ImageSourcePropType>;
  icons: Record<string, IconComponent>;
};

/**
 * The pictures and icons that screens ask for by name, under the code of the brand that the build
 * is made for. Any other code has none, so what it names is left out and the screen stays whole.
 */
export const BRAND_ASSETS: Record<string, BrandEntry | undefined> = {
  [conceptCode]: { images, icons: brandIcons(look) },
  Common: { images: commonImages, icons: {} },
};
