interface BrandIdentity {
  /** Sent to the payment gateway as `X-Merchant-Id`. */
  merchantType: string;
  mobileSiteId: string;
  siteId: string;
}

const identities: Record<string, BrandIdentity> = {
  MQ: {
    merchantType: "MLWMRE",
    mobileSiteId: "MallowmereMobileSite",
    siteId: "MallowmereSite",
  },
  PQ: { merchantType: "PENUSA", mobileSiteId: "pennaforMobileSite", siteId: "pennaforSite" },
  FW: { merchantType: "FENWISE", mobileSiteId: "FenwiseMobileSite", siteId: "FenwiseSite" },
  DZ: { merchantType: "DNMRRW", mobileSiteId: "dunmarrowMobileSite", siteId: "DunmarrowSite" },
  NQ: { merchantType: "NUVAMR", mobileSiteId: "NuvamarMobileSite", siteId: "NuvamarSite" },
  A38: {
    merchantType: "AMBV38",
    mobileSiteId: "Ambervale38MobileSite",
    siteId: "Ambervale38Site",
  },
  QN: {
    merchantType: "QRRNGT",
    mobileSiteId: "Quarrington Mobile Site",
    siteId: "QuarringtonSite",
  },
  UZ: { merchantType: "ULVRDN", mobileSiteId: "5600003", siteId: "UlverdanSite" },
  IW: { merchantType: "QRRNGT", mobileSiteId: "IronvaleMobile", siteId: "Ironvale" },
};

/** Returns PQ's type while no brand is set. */
export function giftCardMerchantType(conceptCode: string | undefined, country: string) {
  if (!conceptCode) return "PENUSA";
  if (conceptCode === "PQ" && country !== "US") return "PENCAN";
  return identities[conceptCode]?.merchantType ?? "KLCORP";
}

export function siteIdsOf(conceptCode: string | undefined) {
  const identity = conceptCode ? identities[conceptCode] : undefined;
  return { mobileSiteId: identity?.mobileSiteId ?? null, siteId: identity?.siteId ?? null };
}
