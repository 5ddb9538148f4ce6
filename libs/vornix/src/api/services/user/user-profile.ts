import type { ProfileRecord, UserProfile } from "../../types/user-types";
import type { Envelope } from "../service";

/** Reads the account, which every response about it contains as a whole. */
export function userProfile({ response }: Envelope<ProfileRecord>): UserProfile {
  return {
    ...response,
    socialLinkInfo: null,
    securityQuestion: asText(response.securityQuestion),
    dobDay: asText(response.dobDay),
    dobMonth: asText(response.dobMonth),
    dobYear: asText(response.dobYear),
    userId: asText(response.userId),
    preferredRestaurantList: response.preferredRestaurant,
  };
}

/** The servers send these as numbers or as texts. */
const asText = (value?: string | number | null) => value?.toString();
