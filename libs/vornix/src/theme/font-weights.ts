import type { FamilyFaces } from "vornix/ui/style/theme-types";

/** Writes a family's faces down shortly: each row gives the weights that one face serves. */
export function family(...rows: [face: string, weights: number[]][]): FamilyFaces {
  return Object.fromEntries(
    rows.flatMap(([face, weights]) => weights.map((weight) => [weight, { normal: face }])),
  );
}
