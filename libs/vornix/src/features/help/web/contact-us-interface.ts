import type { AnalyticsModel } from "vornix/core/analytics/analytics-model";
import type { ContactUsModel } from "./contact-us-model";

/** The group's own pages use these members. */
export interface ContactUsInterface {
  readonly contactUsModel: ContactUsModel;
  readonly analyticsModel: AnalyticsModel;
  showConfirmationPage: boolean;

  readonly isFaqsEnable: boolean;
  readonly isContactusEnable: boolean;
  readonly isTeamMembersEnable: boolean;
  readonly isGuestRelationEnable: boolean;

  setLoggedInUserDetails: () => void;
  submitContactUsForm: () => Promise<void>;
}
