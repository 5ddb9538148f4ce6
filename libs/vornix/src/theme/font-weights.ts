/** The faces of a family by weight, as the kit looks them up. */
export type FamilyFaces = Record<number, { normal: string; italic?: string }>;

/** Writes a family's faces down shortly: each row gives the weights that one face serves. */
export function family(...rows: [face: string, weights: number[]][]): FamilyFaces {
  return Object.fromEntries(
    rows.flatMap(([face, weights]) => weights.map((weight) => [weight, { normal: face }])),
  );
}
