/** The brands a build can be made for: concept code, name and site id. */
export const brands = {
  PQ: { name: "Pennafor", siteId: "pennaforSite" },
  PQC: { name: "Pennafor", siteId: "pennaforSite" },
  DZ: { name: "Dunmarrow", siteId: "dunmarrowMobileSite" },
  FW: { name: "Fenwise", siteId: "FenwiseSite" },
  MQ: { name: "Mallowmere", siteId: "mallowmereSite" },
  QN: { name: "Quarrington", siteId: "QuarringtonSite" },
  A38: { name: "Ambervale 38", siteId: "ambervale38Site" },
  UZ: { name: "Ulverdan", siteId: "UlverdanSite" },
  NQ: { name: "Nuvamar", siteId: "nuvamarSite" },
  IW: { name: "Ironwyke", siteId: "IronwykeSite" },
  JX: { name: "Jarrowick", siteId: "JarrowickSite" },
  WJ: { name: "Wenjarra", siteId: "WenjarraSite" },
} as const;

export type ConceptCode = keyof typeof brands;

/** A code that names no brand starts the default one. */
export const toConceptCode = (code: string | null | undefined): ConceptCode => {
  const upperCase = (code ?? "").trim().toUpperCase();
  return upperCase in brands ? (upperCase as ConceptCode) : "PQ";
};
