import { eClubBrand } from "./eclub-brands";
import { event, fault, formEvent, type Id, passedOn, plain, type Text } from "./event";

const joinedClubs = (brands: readonly string[] = [], signupChannel?: Text) =>
  formEvent("eClubOptinComplete", { brands, signupChannel });

/** Paying at the table, the wine list and locker, the eClub and the contact form. */
export const serviceEvents = {
  dispatchMobilePayScan: passedOn("mobilePayScan"),
  dispatchMobilePayCTAClick: passedOn("mobilePayCTAClick"),
  dispatchMobilePayComplete: passedOn("mobilePayComplete"),
  dispatchMobilePayError: passedOn("mobilePayError"),

  dispatchViewWineListEvent: plain("viewWineList"),
  dispatchWineLockerAddedItem: (wineItemName?: Text, price?: Id) =>
    event("wineLockerAddedItem", { wineItemName, wineItemPrice: price ? String(price) : null }),
  dispatchWineLockerGiftItem: (userProfileId?: Id) =>
    event("wineLockerGiftItem", { userProfileId }),
  dispatchWineLockerAddedKeyholder: (userProfileId?: Id) =>
    event("wineLockerAddedKeyholder", { userProfileId }),

  dispatchEClubEvent: joinedClubs,
  /** Takes the clubs' logos, by which the sign-up forms identify them. */
  processEClubEvent: (logos?: readonly string[] | null, signupChannel?: Text) =>
    logos?.length ? joinedClubs(logos.map(eClubBrand), signupChannel) : null,

  dispatchContactUsFormSubmitEvent: passedOn("FormSubmit"),
  dispatchContactUsConfirmationEvent: passedOn("contact us confirmation"),
  dispatchContactUsErrorEvent: fault,
};
