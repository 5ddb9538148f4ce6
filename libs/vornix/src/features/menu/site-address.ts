import ApiServices from "vornix/api/api-services";

/** Adds the address of the brand's web site to a path. Returns full URLs unchanged. */
export const siteAddress = (path: string): string =>
  /^[a-z]+:/i.test(path) ? path : ApiServices.Config.getDefaultAPIPrefix() + path;
