import type { FamilyFaces } from "vornix/ui/style/theme-types";

/** Returns a font family. Each row lists the weights for which a font is used. */
export function family(...rows: [face: string, weights: number[]][]): FamilyFaces {
  return Object.fromEntries(
    rows.flatMap(([face, weights]) => weights.map((weight) => [weight, { normal: face }])),
  );
}

/** Adds italics to a font family. Without `italic`, italic texts use the upright fonts. */
export function withItalic(faces: FamilyFaces, italic?: string): FamilyFaces {
  return Object.fromEntries(
    Object.entries(faces).map(([weight, { normal }]) => [
      weight,
      { normal, italic: italic ?? normal },
    ]),
  );
}
