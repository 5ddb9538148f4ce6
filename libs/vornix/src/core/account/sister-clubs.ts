/** The eClub of another brand of the group. */
export interface SisterClub {
  /** Its name in the services, such as "general-mallow-logo". */
  clubName: string;
  /** The name of its picture, such as "mallow-club". */
  imageName?: string;
}

/** Parses a list of club names, which are separated by commas. Ignores quotation marks. */
export function sisterClubs(setting: string | undefined): SisterClub[] {
  const names =
    setting
      ?.replace(/["']/g, "")
      .split(",")
      .filter((name) => name.trim()) ?? [];
  return names.map((clubName) => {
    // Some names have two hyphens before "logo".
    const brand = /general-(.*[^-])-+[lL]ogo/.exec(clubName)?.[1];
    return { clubName, imageName: brand && `${brand}-club` };
  });
}

const brandNames: Readonly<Record<string, string>> = {
  pq: "Pennafor",
  dunmarrow: "Dunmarrow",
  fenwise: "Fenwise",
  mallow: "Mallowmere",
  nuvamar: "Nuvamar",
  quarr: "Quarrington",
  ulverdan: "Ulverdan",
  ambervale: "Ambervale 38",
  jx: "Jarrowick",
};

/** Returns the name that guests read or hear for the club. */
export function nameOfClub({ clubName, imageName }: SisterClub) {
  const brand = imageName?.replace(/-club$/, "");
  return brand ? (brandNames[brand] ?? brand) : clubName;
}
