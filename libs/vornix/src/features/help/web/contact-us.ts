import { observable, observableRef, reaction } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { SessionDetails } from "vornix/api/types/user-types";
import type { AnalyticsModel } from "vornix/core/analytics/analytics-model";
import { Base, type Store } from "vornix/core/base";
import type { Root } from "vornix/core/root";
import { oneAtATime } from "vornix/foundation/guards/one-at-a-time";
import { formatPhoneNumber } from "vornix/foundation/phone";
import type { ContactUsInterface } from "./contact-us-interface";
import { ContactUsModel } from "./contact-us-model";
import { sendMessage } from "./send-message";

declare module "vornix/core/page-stores" {
  interface PageStores {
    contactUs: ContactUs;
  }
}

/** The help pages: which of them the brand has, and what guests write to its restaurants. */
export class ContactUs extends Base implements Store, ContactUsInterface {
  readonly contactUsModel: ContactUsModel;
  readonly analyticsModel: AnalyticsModel;
  @observableRef accessor _sessionDetails: SessionDetails | null = null;
  @observableRef accessor _appAttributes: AppAttributes | undefined;
  /** A message has been sent, and the guest hasn't left the thanks for it yet. */
  @observable accessor showConfirmationPage = false;

  constructor(readonly rootStore: Root) {
    super();
    this.contactUsModel = new ContactUsModel(rootStore.platformUtil);
    this.analyticsModel = rootStore.user.analyticsModel;
  }

  setupReactions() {
    const { common, user } = this.rootStore;
    this.installReactions([
      reaction(
        () => user.sessionDetails,
        (details) => {
          this._sessionDetails = details;
        },
      ),
      reaction(
        () => common.appAttributes,
        (attributes) => this.takeAttributes(attributes),
      ),
    ]);
  }

  async init() {
    const { common, menuList, user } = this.rootStore;
    this._sessionDetails = user.sessionDetails;
    this.takeAttributes(common.appAttributes);
    // Guests write about any restaurant, not only about those that can be a preferred one.
    if (menuList) menuList.orderSettingsModel.isFromContactUsPage = true;
  }

  async refresh() {}
  async reset() {}

  private takeAttributes(attributes: AppAttributes | undefined) {
    this._appAttributes = attributes;
    this.contactUsModel.setAppAttributes(attributes);
  }

  // What the brand offers

  get isFaqsEnable() {
    return this.isOn("contactusEnableFaq");
  }
  get isContactusEnable() {
    return this.isOn("contactusEnableContactus");
  }
  get isTeamMembersEnable() {
    return this.isOn("contactusEnableTeamMembers");
  }
  get isGuestRelationEnable() {
    return this.isOn("enableGuestRelation");
  }
  /** These may be written in any case. */
  private isOn(setting: string) {
    return this._appAttributes?.configs[setting]?.toLowerCase() === "true";
  }

  // The form

  /** Fills in what the account knows, and leaves alone what the guest has typed. */
  setLoggedInUserDetails() {
    const { isLoggedIn, userProfile } = this.rootStore.user;
    if (!isLoggedIn) return;
    const { contactUsModel: form } = this;
    form.firstName ||= userProfile?.firstName;
    form.lastName ||= userProfile?.lastName;
    form.email ||= userProfile?.login;
    form.phoneNumber ||= formatPhoneNumber(userProfile?.defaultPhone?.phoneNumber);
  }

  submitContactUsForm = oneAtATime(() => sendMessage(this));
}
