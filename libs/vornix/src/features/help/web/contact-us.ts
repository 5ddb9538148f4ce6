/*
 * Holds the state that the help pages share: the contact form, the session, the app attributes and
 * whether a sent message is being confirmed. Session details and attributes are copied from the
 * root store, first by `init` and then by reactions, and the attributes are also handed to the
 * form's model. The section flags are computed from those attributes, so they are false until
 * attributes arrive. Submitting is left to `sendMessage`, which reads and changes this store.
 */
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

/** The store of the help pages. */
export class ContactUs extends Base implements Store, ContactUsInterface {
  readonly contactUsModel: ContactUsModel;
  readonly analyticsModel: AnalyticsModel;
  @observableRef accessor _sessionDetails: SessionDetails | null = null;
  @observableRef accessor _appAttributes: AppAttributes | undefined;
  /** True after a message was sent, until the guest leaves the confirmation. */
  @observable accessor showConfirmationPage = false;

  constructor(readonly rootStore: Root) {
    super();
    this.contactUsModel = new ContactUsModel(rootStore.platformUtil);
    this.analyticsModel = rootStore.user.analyticsModel;
  }

  /**
   * A MobX `reaction` doesn't run its effect for the value it starts with, so `init` has to copy
   * the current values as well.
   */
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
    // Lets the guest select any restaurant in the search.
    if (menuList) menuList.orderSettingsModel.isFromContactUsPage = true;
  }

  async refresh() {}
  async reset() {}

  /**
   * Both copies are set here so that the section flags and the form work from the same attributes.
   */
  private takeAttributes(attributes: AppAttributes | undefined) {
    this._appAttributes = attributes;
    this.contactUsModel.setAppAttributes(attributes);
  }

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
  /** The setting's value may be in upper or lower case. */
  private isOn(setting: string) {
    // Missing attributes or a missing setting give undefined, which leaves the section off. "TRUE"
    // turns it on, but "1" or "yes" doesn't.
    return this._appAttributes?.configs[setting]?.toLowerCase() === "true";
  }

  /** Fills empty fields with data from the account. */
  setLoggedInUserDetails() {
    const { isLoggedIn, userProfile } = this.rootStore.user;
    if (!isLoggedIn) return;
    const { contactUsModel: form } = this;
    // `||=` fills an empty string as well as a missing value, and keeps what the guest has already
    // typed.
    form.firstName ||= userProfile?.firstName;
    form.lastName ||= userProfile?.lastName;
    form.email ||= userProfile?.login;
    form.phoneNumber ||= formatPhoneNumber(userProfile?.defaultPhone?.phoneNumber);
  }

  /**
   * The arrow function keeps `this`, so the field can be passed on as a callback without binding.
   */
  submitContactUsForm = oneAtATime(() => sendMessage(this));
}
