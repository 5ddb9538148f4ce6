import type { AnalyticsModel } from "vornix/core/analytics/analytics-model";
import type { ContactUsModel } from "./contact-us-model";

/** The group's own pages call these members. */
export interface ContactUsInterface {
  readonly contactUsModel: ContactUsModel;
  readonly analyticsModel: AnalyticsModel;
  showConfirmationPage: boolean;

  // The brand's help pages
  readonly isFaqsEnable: boolean;
  readonly isContactusEnable: boolean;
  readonly isTeamMembersEnable: boolean;
  readonly isGuestRelationEnable: boolean;

  // The form
  setLoggedInUserDetails: () => void;
  submitContactUsForm: () => Promise<void>;
}
