/*
 * Builds the addresses of two legal pages from the configured site prefix, which is read again at
 * each call.
 */
import ApiServices from "vornix/api/api-services";
import { publicLinks } from "vornix/api/public-links";
import { webToMobileSite } from "vornix/widgets/layout/web-addresses";

/**
 * Without a prefix, the result is a bare path instead of one that starts with "undefined".
 */
const site = () => ApiServices.Config.getDefaultAPIPrefix() ?? "";

/** The URLs of the brand's legal pages. */
export const termsPage = () => site() + publicLinks.legalNotices;
export const privacyPage = () => webToMobileSite(site()) + publicLinks.privacyPolicy;
