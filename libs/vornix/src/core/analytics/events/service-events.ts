import { eClubBrand } from "./eclub-brands";
import {
  event,
  eventWithData,
  eventWithoutData,
  fault,
  formEvent,
  type Id,
  type Text,
} from "./event";

const joinedClubs = (brands: readonly string[] = [], signupChannel?: Text) =>
  formEvent("eClubOptinComplete", { brands, signupChannel });

/** Events of payments at the table, the wine list and locker, the eClub and the contact form. */
export const serviceEvents = {
  dispatchMobilePayScan: eventWithData("mobilePayScan"),
  dispatchMobilePayCTAClick: eventWithData("mobilePayCTAClick"),
  dispatchMobilePayComplete: eventWithData("mobilePayComplete"),
  dispatchMobilePayError: eventWithData("mobilePayError"),

  dispatchViewWineListEvent: eventWithoutData("viewWineList"),
  dispatchWineLockerAddedItem: (wineItemName?: Text, price?: Id) =>
    event("wineLockerAddedItem", { wineItemName, wineItemPrice: price ? String(price) : null }),
  dispatchWineLockerGiftItem: (userProfileId?: Id) =>
    event("wineLockerGiftItem", { userProfileId }),
  dispatchWineLockerAddedKeyholder: (userProfileId?: Id) =>
    event("wineLockerAddedKeyholder", { userProfileId }),

  dispatchEClubEvent: joinedClubs,
  /** `logos` are the names of the clubs' logos, such as "general-mallow-logo". */
  processEClubEvent: (logos?: readonly string[] | null, signupChannel?: Text) =>
    logos?.length ? joinedClubs(logos.map(eClubBrand), signupChannel) : null,

  dispatchContactUsFormSubmitEvent: eventWithData("FormSubmit"),
  dispatchContactUsConfirmationEvent: eventWithData("contact us confirmation"),
  dispatchContactUsErrorEvent: fault,
};
