/** The eClub of another brand of the group, offered beside the brand's own. */
interface SisterClub {
  /** The name by which the servers know it, such as "general-mallow-logo". */
  clubName: string;
  /** The name of its picture, such as "mallow-club". */
  imageName?: string;
}

/** Reads the setting that lists them: names between commas, each in quotation marks. */
export function sisterClubs(setting: string | undefined): SisterClub[] {
  const names = setting?.replace(/["']/g, "").split(",") ?? [];
  return names.map((clubName) => {
    // Some names have a second hyphen, which their picture's name lacks.
    const brand = /general-(.*[^-])-+[lL]ogo/.exec(clubName)?.[1];
    return { clubName, imageName: brand && `${brand}-club` };
  });
}
