import ApiServices from "vornix/api/api-services";

/** A page of the brand's web site: texts and menus name many by their path alone. */
export const siteAddress = (path: string): string =>
  /^[a-z]+:/i.test(path) ? path : ApiServices.Config.getDefaultAPIPrefix() + path;
