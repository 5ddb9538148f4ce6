import { entry } from "./scale";
import type { Setting } from "./setting";
import type { FamilyFaces } from "./theme-types";

type Font = { fontFamily?: string; fontWeight?: string; fontStyle?: string };

/** The name of the system's font, whatever the theme's fonts are. */
export const systemFont = "system-ui";

/** On the site, the fallback font with the same metrics, used until the font file is loaded. */
export const fallbackFontOf = (face: string) => `${face} stand-in`;

/**
 * Yields a family's font faces by distance to the weight, the lighter one first if two are equally
 * close.
 */
function* facesByWeight(faces: FamilyFaces, weight: number, isItalic: boolean) {
  const faceOf = (near: number) => (isItalic && faces[near].italic) || faces[near].normal;
  if (faces[weight]) yield faceOf(weight);
  const weights = Object.keys(faces).map(Number);
  weights.sort((one, other) => Math.abs(one - weight) - Math.abs(other - weight) || one - other);
  for (const near of weights) yield faceOf(near);
}

/** Yields the font faces for a role, a family or a face name, the best match first. */
function* candidates(name: string, weight: number, isItalic: boolean, { theme }: Setting) {
  const family = (entry(theme.fonts, name) as string | undefined) ?? name;
  const faces = entry(theme.fontConfig, family) as FamilyFaces | undefined;
  if (faces) {
    yield* facesByWeight(faces, weight, isItalic);
    return;
  }
  if (family !== "body") yield family;
  // If the name is that of a single face, the other faces of its family come next.
  const relatives = Object.values(theme.fontConfig).find((own) =>
    Object.values(own).some(({ normal, italic }) => normal === family || italic === family),
  );
  if (relatives) yield* facesByWeight(relatives, weight, isItalic);
}

const familyOf = (face: string, { platform }: Setting) =>
  platform === "web" ? `${face}, ${fallbackFontOf(face)}` : face;

/**
 * Chooses the font face of a text. Only the system font also gets a weight and a style: with a
 * loaded face, phones would look for another face or embolden it.
 */
export function chooseFont(
  family: string | undefined,
  weight: number,
  isItalic: boolean,
  setting: Setting,
): Font {
  const names = family === systemFont ? [] : family ? [family, "body"] : ["body"];
  for (const name of names) {
    for (const face of candidates(name, weight, isItalic, setting))
      if (setting.hasFontFace(face)) return { fontFamily: familyOf(face, setting) };
  }
  return { fontWeight: String(weight), ...(isItalic && { fontStyle: "italic" }) };
}
