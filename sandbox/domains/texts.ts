import { brands, type ConceptCode } from "../world/brands";
import shared from "./texts.json";

/** Texts that only one brand has, by the brand's name. */
const own: Partial<Record<string, Record<string, string>>> = {
  Pennafor: {
    "header.richtext.welcomeBannerMessage":
      "Welcome, {{userName}}! The breadsticks are in the oven.",
  },
  Dunmarrow: {
    "header.richtext.globalBannerMessage":
      "Sunday lunch is back: <b>three courses</b>, from noon until four.",
    "header.label.careers": "Careers",
  },
};

/** Texts that contain the brand's name. */
const naming = (brand: string) => ({
  "text.restdetails.googlemaps.brandname": brand,
  "label.togodelivery_gratuity_text": `Gratuity will be shared equally between your ${brand} To Go Specialist and Delivery Courier.`,
  "text.eclub.join_eclub_confirmation_guest_user_subHeading": `Thank you for signing up. We’ll be in touch with the latest news and eClub exclusives.\n\nNext, create an account to be able to save your favorite restaurants and quickly reorder your ${brand} favorites To Go.`,
  "text.eclub.join_eclub_sms_subs_footer_message": `By texting in, you agree to receive recurring messages from ${brand}. Automated marketing messages will be sent to the number provided. Consent is not a condition of purchase. Msg&data rates may apply. Text HELP to help, STOP to cancel. Visit our <0>Legal Notices</0> page for more information.`,
});

export const textsOf = (brand: ConceptCode): Record<string, string> => {
  const { name } = brands[brand];
  return { ...shared, ...naming(name), ...own[name] };
};
