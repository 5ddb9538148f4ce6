import { hosts } from "./hosts";

/** Web pages. A relative path belongs to the brand's web site. */
export const publicLinks = {
  privacyPolicy: "/privacy-notice",
  terms: `${hosts.groupContent}/mobileapp/privacy-policy?format=json&channel=mobileapp&concept=PQ&locale=en_US&pushSite=pennaforMobileSite`,
  giftCards: "/gift-cards",
  JoinEClub: "/customer-service/join-eclub",
  cateringDelivery: "/delivery/catering-delivery-address",
  doNotSellDataRequest: `${hosts.privacyPortal}/webform/do-not-sell`,
  faqs: "/faqs",
  legalNotices: "/legal-notices",
  deleteAccount: `${hosts.privacyPortal}/webform/delete-account`,
  privateDining: "/private-dining/home",
  recipe: `${hosts.quarringtonWeb}/mobileapp/events/recipes`,
  contactUS: `${hosts.quarringtonWeb}/contact-us`,
};
