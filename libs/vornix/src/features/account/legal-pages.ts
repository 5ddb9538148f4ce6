import ApiServices from "vornix/api/api-services";
import { publicLinks } from "vornix/api/public-links";
import { webToMobileSite } from "vornix/widgets/layout/web-addresses";

const site = () => ApiServices.Config.getDefaultAPIPrefix() ?? "";

/** The brand's pages to which the account's forms link. They open outside the app. */
export const termsPage = () => site() + publicLinks.legalNotices;
export const privacyPage = () => webToMobileSite(site()) + publicLinks.privacyPolicy;
