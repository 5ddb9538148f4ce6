import { entry } from "./scale";
import type { Setting } from "./setting";
import type { FamilyFaces } from "./theme-types";

type Font = { fontFamily?: string; fontWeight?: string; fontStyle?: string };

/** The faces of a family, the nearest weight first; of two as near, the lighter. */
function facesByWeight(faces: FamilyFaces, weight: number, isItalic: boolean) {
  const weights = Object.keys(faces).map(Number);
  weights.sort((one, other) => Math.abs(one - weight) - Math.abs(other - weight) || one - other);
  return weights.map((near) => (isItalic && faces[near].italic) || faces[near].normal);
}

/** Faces for a role, a family or a face name, the best first. */
function candidates(name: string, weight: number, isItalic: boolean, { theme }: Setting): string[] {
  const family = (entry(theme.fonts, name) as string | undefined) ?? name;
  const faces = entry(theme.fontConfig, family) as FamilyFaces | undefined;
  if (faces) return facesByWeight(faces, weight, isItalic);
  // A face stands for itself; when it can't be drawn, its family steps in.
  const relatives = Object.values(theme.fontConfig).find((own) =>
    Object.values(own).some(({ normal, italic }) => normal === family || italic === family),
  );
  return [family, ...(relatives ? facesByWeight(relatives, weight, isItalic) : [])];
}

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
  const wanted = family ? candidates(family, weight, isItalic, setting) : [];
  const face = [...wanted, ...candidates("body", weight, isItalic, setting)].find(
    (name) => name !== "body" && setting.hasFace(name),
  );
  if (face) return { fontFamily: face };
  return { fontWeight: String(weight), ...(isItalic && { fontStyle: "italic" }) };
}
