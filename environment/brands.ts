/** The brands by concept code. `theme` is the folder of the phone app's theme. */
export const brands = {
  PQ: { name: "Pennafor", siteId: "pennaforSite", accent: "#A2402A", theme: "pq" },
  PQC: { name: "Pennafor", siteId: "pennaforSite", accent: "#A2402A", theme: "pq" },
  DZ: { name: "Dunmarrow", siteId: "dunmarrowMobileSite", accent: "#782434", theme: "dz" },
  FW: { name: "Fenwise", siteId: "FenwiseSite", accent: "#C16436", theme: "fw" },
  MQ: { name: "Mallowmere", siteId: "mallowmereSite", accent: "#A1784D", theme: "mq" },
  QN: { name: "Quarrington", siteId: "QuarringtonSite", accent: "#86714D", theme: "qn" },
  A38: { name: "Ambervale 38", siteId: "ambervale38Site", accent: "#73994A", theme: "a38" },
  UZ: { name: "Ulverdan", siteId: "UlverdanSite", accent: "#485062", theme: "pq" },
  NQ: { name: "Nuvamar", siteId: "nuvamarSite", accent: "#8F278A", theme: "nq" },
  IW: { name: "Ironwyke", siteId: "IronwykeSite", accent: "#6F644F", theme: "pq" },
  JX: { name: "Jarrowick", siteId: "JarrowickSite", accent: "#BE2F37", theme: "jx" },
  WJ: { name: "Wenjarra", siteId: "WenjarraSite", accent: "#E50019", theme: "pq" },
} as const;

export type ConceptCode = keyof typeof brands;

/** Returns the default brand for an unknown code. */
export const toConceptCode = (code: string | null | undefined): ConceptCode => {
  const upperCase = (code ?? "").trim().toUpperCase();
  return upperCase in brands ? (upperCase as ConceptCode) : "PQ";
};
