import type { ServiceClient } from "../../service-client";
import type { SignUpInput } from "../../types/user-types";
import { typedMap } from "../typed-records";

/** The spelling of the fields is the servers'. */
export function signUpBody(input: SignUpInput, { config, locale }: ServiceClient) {
  return {
    login: input.email,
    confirmLogin: input.email,
    salutation: input.salutation || "",
    firstName: input.firstName,
    lastName: input.lastName,
    middleName: input.middleName || "",
    suffix: input.suffix || "",
    channel: config.getKorvelChannel().appChannel,
    signupSource: config.getSignUpSource().appSource,
    Phone: typedMap({ phone: input.phone, phoneExt: "", phoneType: "Mobile" }),
    Address: typedMap({
      addressLine1: input.restaurantAddressLine1 || "",
      addressLine2: input.restaurantAddressLine2 || "",
      addressType: input.restaurantAddressType,
      city: input.restaurantCity,
      state: input.restaurantState,
      zip: input.restaurantZip,
      country: input.restaurantCountry,
    }),
    dobMonth: input.dobMonth,
    dobDay: input.dobDay,
    dobYear: input.dobYear,
    password: input.password,
    confirmpassword: input.password,
    securityQuestion: input.securityQuestion || "null",
    securityAnswer: input.securityAnswer || "null",
    registeredConceptID: config.getSiteIds().siteId,
    guestType: input.guestType,
    locale,
    preferredRestaurantId: input.preferredRestaurantId,
    conceptCode: "",
    socialUID: input.socialUID || "",
    socialEmail: input.socialEmail || "",
    mobilePay: String(Boolean(input.mobilePay)),
    retainCard: String(Boolean(input.retainCard)),
    primaryEmailOptin: input.primaryEmailOptin,
    socialMediaType: input.socialMediaType || "",
  };
}
