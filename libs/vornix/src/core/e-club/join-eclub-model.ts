import { action, computed, observable, observableRef } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import { BrandRules } from "vornix/foundation/brand-rules";
import { object, string } from "yup";
import { mandatory } from "../account/account-rules";
import { sisterClubs } from "../account/sister-clubs";
import { actionWrite } from "../action-write";
import { fieldErrors, hasErrors } from "../forms/field-errors";
import type { JoinEclubModelInterface } from "./join-eclub-model-interface";

const name = () =>
  string()
    .trim()
    .min(2, "Minimum 2 characters required")
    .max(32, "Maximum characters allowed are 32")
    .required(mandatory);
const email = () => string().email("Valid email required").required(mandatory);
const zipCode = () =>
  string()
    .min(5, "Valid zipcode required")
    .matches(/^[A-Za-z\d]*$/, "Valid zipcode required")
    .required(mandatory);

const joinRules = () =>
  object({ firstName: name(), lastName: name(), email: email(), zipCode: zipCode() });
const unsubscribeRules = () => object({ unsubEmail: email() });

/** The forms for joining and leaving the eClub, which sends offers by e-mail. */
export class JoinEclubModel implements JoinEclubModelInterface {
  @observable accessor firstName = "";
  @observable accessor lastName = "";
  @observable accessor email = "";
  @observable accessor _zipCode = "";
  /** "MM/DD/YYYY". */
  @observable accessor dob: string | null = null;
  @observableRef accessor preferredLocationDetails: RestaurantRecord | null = null;
  /** The clubs of other brands that the guest has selected. */
  @observableRef accessor _secondarySubscriptions: string[] = [];
  /** Counts presses while the form is invalid. After the first, the form shows its errors. */
  @observable accessor isSubmitClicked = 0;

  @observable accessor unsubEmail = "";
  @observable accessor isUnsubscribeSubmitClicked = 0;
  @observable accessor hasUnsubscribedSuccessfully = false;

  /** True if the phone app opened the page. */
  @observable accessor isFromAppPunchout = false;
  @observableRef accessor joinEclubContainerRefs: Record<string, unknown> = {};
  @observableRef accessor _appAttributes: AppAttributes | null = null;

  @observableRef accessor userInfo: unknown;
  @observable accessor signUpSource: string | undefined;
  @observable accessor subscriptionStatus: string | undefined;
  @observableRef accessor errObj: unknown = null;
  @observable accessor isChangeLocationModalOpen = false;
  @observable accessor selectedLocationState = "all";
  @observable accessor isLocationsListLoading = false;

  get zipCode() {
    return this._zipCode;
  }

  /** Removes spaces. Keeps up to five digits, or up to seven characters if there are letters. */
  @actionWrite set zipCode(typed: string) {
    const code = typed.replaceAll(" ", "");
    if (!/^[A-Za-z\d]*$/.test(code)) return;
    const isNumeric = !Number.isNaN(Number(code));
    this._zipCode = code.slice(0, isNumeric ? 5 : 7);
  }

  get secondarySubscriptions() {
    return this._secondarySubscriptions;
  }

  @actionWrite set setSecondarySubscriptions(clubs: string[]) {
    this._secondarySubscriptions = clubs;
  }

  @action setAppAttributes(attributes: AppAttributes) {
    this._appAttributes = attributes;
  }

  @computed get errors() {
    return fieldErrors(joinRules, this);
  }

  @computed get isValid() {
    return !hasErrors(this.errors);
  }

  @computed get unsubErrors() {
    return fieldErrors(unsubscribeRules, this);
  }

  @computed get isUnsubValid() {
    return !hasErrors(this.unsubErrors);
  }

  @computed get secondarySignupSources() {
    return sisterClubs(this.configs?.["orderconf-secondary-signup"]);
  }

  @computed get showBackgroundBuildingImage() {
    return this.brandRules.showBackgroundBuildingImage();
  }

  @computed get joinEclubMobileSMSUrl() {
    return this.brandRules.joinEclubMobileSMSUrl();
  }

  @computed get eclubExternalURL() {
    return this.configs?.subscribeExternalUrl;
  }

  @computed get showEclubField() {
    return this.configs?.enableEclubField === "true";
  }

  @computed get hideRestOfTheBrands() {
    return this.configs?.hideRestOfTheBrands === "true";
  }

  private get configs() {
    return this._appAttributes?.configs;
  }

  private get brandRules() {
    return new BrandRules(this._appAttributes?.currentConceptCode);
  }
}
