import { Image, type ImageSourcePropType } from "react-native";
import { BRAND_ASSETS } from "vornix/assets/brand-assets";
import { fontFilesOf } from "vornix/theme/fonts";
import { loadFonts } from "./load-fonts";

/**
 * Loads what the first screens of a brand are drawn with: its faces, and the textures that all
 * brands share. Gives the names of the faces.
 */
export async function loadAssets(conceptCode = ""): Promise<ReadonlySet<string>> {
  const faces = fontFilesOf(conceptCode);
  const pictures = Object.values(BRAND_ASSETS.Common?.images ?? {});
  await Promise.all([loadFonts(faces), ...pictures.map(fetchAhead)]);
  return new Set(Object.keys(faces));
}

/** What is packed into the app is there already. */
async function fetchAhead(picture: ImageSourcePropType) {
  const address = (picture as { uri?: string }).uri;
  if (address) await Image.prefetch(address);
}
