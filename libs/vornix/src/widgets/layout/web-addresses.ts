/** The page of the mobile site that stands for a page of the web site. */
export const webToMobileSite = (address: string): string => address.replace("www", "m");
