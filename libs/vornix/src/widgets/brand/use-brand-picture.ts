import type { ImageSourcePropType } from "react-native";
import { BRAND_ASSETS } from "vornix/assets/brand-assets";
import { conceptCode as builtFor } from "vornix/assets/build-brand";
import { useOptionalStore } from "vornix/core/use-store";

/** Returns the current brand's picture with this file name, or undefined if there is none. */
export function useBrandPicture(fileName: string): ImageSourcePropType | undefined {
  const conceptCode = useOptionalStore()?.styleCode?.toUpperCase() || builtFor;
  const images = BRAND_ASSETS[conceptCode]?.images;
  return images && Object.hasOwn(images, fileName) ? images[fileName] : undefined;
}
