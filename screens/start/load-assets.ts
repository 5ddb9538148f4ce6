import { Image, type ImageSourcePropType } from "react-native";
import { BRAND_ASSETS } from "vornix/assets/brand-assets";
import { fontFilesOf } from "vornix/theme/fonts";
import { loadFonts } from "./load-fonts";

/** Loads a brand's fonts, and the pictures that brands share. Returns the names of the fonts. */
export async function loadAssets(conceptCode = ""): Promise<ReadonlySet<string>> {
  const faces = fontFilesOf(conceptCode);
  const pictures = Object.values(BRAND_ASSETS.Common?.images ?? {});
  await Promise.all([loadFonts(faces), ...pictures.map(prefetchImage)]);
  return new Set(Object.keys(faces));
}

/** Images that are bundled with the app need no prefetch. */
async function prefetchImage(picture: ImageSourcePropType) {
  const address = (picture as { uri?: string }).uri;
  if (address) await Image.prefetch(address);
}
