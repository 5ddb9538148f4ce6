/** The brands of the group, by concept code. */
export const brandNames = {
  PQ: "Pennafor",
  PQC: "Pennafor",
  DZ: "Dunmarrow",
  FW: "Fenwise",
  MQ: "Mallowmere",
  QN: "Quarrington",
  A38: "Ambervale 38",
  UZ: "Ulverdan",
  NQ: "Nuvamar",
  IW: "Ironwyke",
  JX: "Jarrowick",
  WJ: "Wenjarra",
} as const;

export type ConceptCode = keyof typeof brandNames;

export const isConceptCode = (text: string | undefined): text is ConceptCode =>
  text !== undefined && Object.hasOwn(brandNames, text);
