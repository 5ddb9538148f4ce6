import type { FamilyFaces } from "vornix/ui/style/theme-types";

/** Writes a family's faces down shortly: each row gives the weights that one face serves. */
export function family(...rows: [face: string, weights: number[]][]): FamilyFaces {
  return Object.fromEntries(
    rows.flatMap(([face, weights]) => weights.map((weight) => [weight, { normal: face }])),
  );
}

/** The same family with one slanted face for all its weights; without one, upright letters stand in. */
export function withItalic(faces: FamilyFaces, italic?: string): FamilyFaces {
  return Object.fromEntries(
    Object.entries(faces).map(([weight, { normal }]) => [
      weight,
      { normal, italic: italic ?? normal },
    ]),
  );
}
