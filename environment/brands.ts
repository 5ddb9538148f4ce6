/**
 * The brands a build can be made for: concept code, name and site id, and the colour behind the
 * app's icon and splash picture.
 */
export const brands = {
  PQ: { name: "Pennafor", siteId: "pennaforSite", accent: "#A2402A" },
  PQC: { name: "Pennafor", siteId: "pennaforSite", accent: "#A2402A" },
  DZ: { name: "Dunmarrow", siteId: "dunmarrowMobileSite", accent: "#782434" },
  FW: { name: "Fenwise", siteId: "FenwiseSite", accent: "#C16436" },
  MQ: { name: "Mallowmere", siteId: "mallowmereSite", accent: "#A1784D" },
  QN: { name: "Quarrington", siteId: "QuarringtonSite", accent: "#86714D" },
  A38: { name: "Ambervale 38", siteId: "ambervale38Site", accent: "#73994A" },
  UZ: { name: "Ulverdan", siteId: "UlverdanSite", accent: "#485062" },
  NQ: { name: "Nuvamar", siteId: "nuvamarSite", accent: "#8F278A" },
  IW: { name: "Ironwyke", siteId: "IronwykeSite", accent: "#6F644F" },
  JX: { name: "Jarrowick", siteId: "JarrowickSite", accent: "#BE2F37" },
  WJ: { name: "Wenjarra", siteId: "WenjarraSite", accent: "#E50019" },
} as const;

export type ConceptCode = keyof typeof brands;

/** A code that names no brand starts the default one. */
export const toConceptCode = (code: string | null | undefined): ConceptCode => {
  const upperCase = (code ?? "").trim().toUpperCase();
  return upperCase in brands ? (upperCase as ConceptCode) : "PQ";
};
