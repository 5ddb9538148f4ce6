/** Returns the address of the same page on the mobile site. Only changes addresses with "www". */
export const webToMobileSite = (address: string): string => address.replace("www", "m");
