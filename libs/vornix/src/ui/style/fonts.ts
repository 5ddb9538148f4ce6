import { entry } from "./scale";
import type { Setting } from "./setting";
import type { FamilyFaces } from "./theme-types";

type Font = { fontFamily?: string; fontWeight?: string; fontStyle?: string };

/** As a font family: the phone's own font, whatever the theme draws with. */
export const systemFont = "system-ui";

/** On the site: the browser's own letters in the widths of a face, until its file has come. */
export const standInOf = (face: string) => `${face} stand-in`;

/** The faces of a family, the nearest weight first; of two as near, the lighter. */
function* facesByWeight(faces: FamilyFaces, weight: number, isItalic: boolean) {
  const faceOf = (near: number) => (isItalic && faces[near].italic) || faces[near].normal;
  if (faces[weight]) yield faceOf(weight);
  const weights = Object.keys(faces).map(Number);
  weights.sort((one, other) => Math.abs(one - weight) - Math.abs(other - weight) || one - other);
  for (const near of weights) yield faceOf(near);
}

/** Faces for a role, a family or a face name, the best first. */
function* candidates(name: string, weight: number, isItalic: boolean, { theme }: Setting) {
  const family = (entry(theme.fonts, name) as string | undefined) ?? name;
  const faces = entry(theme.fontConfig, family) as FamilyFaces | undefined;
  if (faces) {
    yield* facesByWeight(faces, weight, isItalic);
    return;
  }
  if (family !== "body") yield family;
  // A face stands for itself; when it can't be drawn, its family steps in.
  const relatives = Object.values(theme.fontConfig).find((own) =>
    Object.values(own).some(({ normal, italic }) => normal === family || italic === family),
  );
  if (relatives) yield* facesByWeight(relatives, weight, isItalic);
}

const familyOf = (face: string, { platform }: Setting) =>
  platform === "web" ? `${face}, ${standInOf(face)}` : face;

/**
 * Picks the face for a text. A face that is there says all by itself: a weight beside it would
 * make the phone look for another one or thicken it. Only the system's font is told both.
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
