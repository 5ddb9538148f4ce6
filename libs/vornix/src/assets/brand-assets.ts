import type { ImageSourcePropType } from "react-native";
import { brandIcons } from "./brand-icons";
import { commonImages, conceptCode, images, look } from "./build-brand";
import type { IconComponent } from "./icon";

export type BrandEntry = {
  images: Record<string, ImageSourcePropType>;
  icons: Record<string, IconComponent>;
};

/** The pictures and icons of the current brand, and the pictures that all brands share. */
export const BRAND_ASSETS: Record<string, BrandEntry | undefined> = {
  [conceptCode]: { images, icons: brandIcons(look) },
  Common: { images: commonImages, icons: {} },
};
