import type { ProfileRecord, UserProfile } from "../../types/user-types";
import type { Envelope } from "../service";

/** Converts the guest's account. */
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

/** Converts fields that the servers send as numbers or as texts. */
const asText = (value?: string | number | null) => value?.toString();
