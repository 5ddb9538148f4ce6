import { brands, type ConceptCode } from "../world/brands";
import shared from "./texts.json";

/**
 * The texts that the servers hold. The app brings the English ones along; `texts.json` has only
 * what it leaves to the servers, and here stands what a brand words otherwise.
 */
const own: Partial<Record<string, Record<string, string>>> = {
  Pennafor: {
    "header.richtext.welcomeBannerMessage":
      "Benvenuti, {{userName}}! The breadsticks are in the oven.",
  },
  Dunmarrow: {
    "header.richtext.globalBannerMessage":
      "Sunday lunch is back: <b>three courses</b>, from noon until four.",
    "header.label.careers": "Careers",
  },
};

export const textsOf = (brand: ConceptCode): Record<string, string> => ({
  ...shared,
  "text.restdetails.googlemaps.brandname": brands[brand].name,
  ...own[brands[brand].name],
});
