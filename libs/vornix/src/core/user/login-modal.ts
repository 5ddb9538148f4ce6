import { action, computed, observable, observableRef } from "mobx";
import type { SocialMediaType, SocialProfile } from "vornix/api/types/user-types";
import { object, string } from "yup";
import { actionWrite } from "../action-write";
import { fieldErrors, hasErrors } from "../forms/field-errors";
import { persisted } from "../persistence/persisted";
import type { LoginModalInterface } from "./login-modal-interface";

const invalidEmail = "Please enter a valid email";

const rules = () =>
  object({
    email: string().email(invalidEmail).required(invalidEmail),
    password: string().required("Please enter a value"),
  });

/** A profile picture that a guest has chosen. */
export interface ChosenPicture {
  url?: string;
  email?: string;
}

/** The state of the sign-in form and its dialogs. */
export class LoginModal implements LoginModalInterface {
  @observable accessor email = "";
  @observable accessor password = "";
  /** Used as the password of a social account. */
  @observable accessor socialUID = "";
  @observable accessor socialMediaType: SocialMediaType | undefined;
  @persisted @observableRef accessor _socialProfile: SocialProfile | null = null;
  @persisted @observableRef accessor _userSelectedProfilePicture: ChosenPicture | null = null;

  @observable accessor showLoginModal = false;
  @observable accessor showLinkModal = false;
  @observable accessor allowDismiss = true;
  /** Set if the guest has to sign in before paying a check. */
  @observable accessor isLoginEnforced = false;

  @observable accessor disableAutoLogin = false;
  @observable accessor promptBiometricAuth = false;

  get socialProfile() {
    return this._socialProfile;
  }

  /** Drops the account's id: it serves as a password, and this profile is stored unencrypted. */
  @actionWrite set socialProfile(profile: SocialProfile | null) {
    this._socialProfile = profile && { ...profile, id: undefined };
  }

  get userSelectedProfilePicture() {
    return this._userSelectedProfilePicture;
  }

  @actionWrite set userSelectedProfilePicture(picture: ChosenPicture | null) {
    this._userSelectedProfilePicture = picture;
  }

  @computed get errors() {
    return fieldErrors(rules, this);
  }

  @computed get isValid() {
    return !hasErrors(this.errors);
  }

  @action reset() {
    this.clearInvalidCredentials();
    this.socialUID = "";
    this.showLoginModal = false;
    this.showLinkModal = false;
    this.allowDismiss = true;
    this.isLoginEnforced = false;
    this.promptBiometricAuth = false;
  }

  @action clearInvalidCredentials() {
    this.email = "";
    this.password = "";
  }
}
