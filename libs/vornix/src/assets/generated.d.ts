/** What `scripts/draw-assets` writes, so that the types hold before anything is drawn. */
declare module "vornix/assets/generated/icons" {
  /** Layers of paths by drawing; `icon.tsx` tells how they are written. */
  export const drawings: Record<string, string>;
  /** Which icon has which drawing, by the colour that it takes from the brand. */
  export const icons: Record<string, Record<string, string>>;
}

/** The pictures of the brand that a phone build is made for; the bundler finds them by its code. */
declare module "vornix/assets/generated/build-brand" {
  import type { ImageSourcePropType } from "react-native";
  import type { BrandLook } from "vornix/assets/brand-icons";
  export const conceptCode: string;
  export const look: BrandLook;
  export const images: Record<string, ImageSourcePropType>;
  export const commonImages: Record<string, ImageSourcePropType>;
}

declare module "vornix/assets/generated/all-brands" {
  import type { BrandLook } from "vornix/assets/brand-icons";

  type PicturePath = [file: string, width: number, height: number];
  export const looks: Record<string, BrandLook>;
  /** Codes that draw with another brand's pictures. */
  export const sharedBrands: Record<string, string>;
  /** Where a brand's app has the pictures that go with its theme. */
  export const phoneFolders: Record<string, string>;
  export const brandPictures: Record<string, PicturePath>;
  export const commonPictures: Record<string, PicturePath>;
}
