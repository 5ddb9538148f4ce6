/** Returns the address of the same page on the mobile site. */
export const webToMobileSite = (address: string): string => address.replace("www", "m");
