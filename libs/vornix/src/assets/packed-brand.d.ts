/** The module that `metro.config.js` writes for a phone build, with the assets of its brand. */
declare module "vornix/assets/packed-brand" {
  import type { ImageSourcePropType } from "react-native";
  import type { BrandLook } from "vornix/assets/looks/brand-look";
  export const conceptCode: string;
  export const look: BrandLook;
  export const images: Record<string, ImageSourcePropType>;
  export const commonImages: Record<string, ImageSourcePropType>;
  /** The font files by the names that themes use. */
  export const fonts: Record<string, number>;
}
