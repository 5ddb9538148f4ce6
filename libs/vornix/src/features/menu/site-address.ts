import ApiServices from "vornix/api/api-services";

/**
 * Returns the full URL of a page of the brand's web site. Texts and menus often give only its path.
 */
export const siteAddress = (path: string): string =>
  /^[a-z]+:/i.test(path) ? path : ApiServices.Config.getDefaultAPIPrefix() + path;
