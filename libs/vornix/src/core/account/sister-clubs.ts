/** The eClub of another brand of the group, offered beside the brand's own. */
export interface SisterClub {
  /** The name by which the servers know it, such as "general-mallow-logo". */
  clubName: string;
  /** The name of its picture, such as "mallow-club". */
  imageName?: string;
}

/** Reads the setting that lists them: names between commas, each in quotation marks. */
export function sisterClubs(setting: string | undefined): SisterClub[] {
  const names =
    setting
      ?.replace(/["']/g, "")
      .split(",")
      .filter((name) => name.trim()) ?? [];
  return names.map((clubName) => {
    // Some names have a second hyphen, which their picture's name lacks.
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

/** What a screen reader calls a club, whose picture says it to others. */
export function nameOfClub({ clubName, imageName }: SisterClub) {
  const brand = imageName?.replace(/-club$/, "");
  return brand ? (brandNames[brand] ?? brand) : clubName;
}
