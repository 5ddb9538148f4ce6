import type { SignUpInput } from "../../types/user-types";
import { anyBody, bearer, type Envelope, Service, type Token, unchanged } from "../service";
import { signUpBody } from "./sign-up-body";
import { facebookProfile, googleProfile } from "./social-profiles";
import { userProfile } from "./user-profile";

/** Returns the content of a response of the web site's services. */
export const succeeded = (body: { successResponse?: unknown }) => body.successResponse;

/** Encrypts the body, which holds a password or an identity. */
const encrypted = { enc: "true" };

/** Signing in, up and out, social accounts, and the guest's profile. */
export abstract class SignInService extends Service {
  login(login: string, password: string, saveCardToProfile = false) {
    return this.call("POST LOGIN", {
      address: forPasswordSignIn,
      headers: encrypted,
      body: { login, password, saveCardToProfile, locale: this.client.locale },
      read: succeeded,
      failure: unchanged,
    });
  }

  socialLogin(socialUID: string, socialEmail: string, saveCardToProfile = false) {
    return this.call("POST LOGIN", {
      address: forSocialSignIn,
      query: { conceptCode: this.client.config.getConceptCode() },
      headers: encrypted,
      body: { socialUID, socialEmail, saveCardToProfile, locale: this.client.locale },
      read: succeeded,
      failure: unchanged,
    });
  }

  logout() {
    return this.call("POST LOGOUT", { read: anyBody<unknown>, failure: unchanged });
  }

  signUp(input: SignUpInput) {
    return this.call("POST SIGNUP", {
      locale: true,
      body: signUpBody(input, this.client),
      read: succeeded,
      failure: unchanged,
    });
  }

  async loginAndGetUserProfile(
    login: string,
    password: string,
    saveCardToProfile?: boolean,
    jwtToken?: Token,
  ) {
    await this.login(login, password, saveCardToProfile);
    return this.getCurrentUserProfile({ jwtToken });
  }

  async socialLoginAndGetUserProfile(
    socialUID: string,
    socialEmail: string,
    saveCardToProfile?: boolean,
    jwtToken?: Token,
  ) {
    await this.socialLogin(socialUID, socialEmail, saveCardToProfile);
    return this.getCurrentUserProfile({ jwtToken });
  }

  async signUpAndGetUserProfile(input: SignUpInput, jwtToken?: Token) {
    await this.signUp(input);
    return this.getCurrentUserProfile({ jwtToken });
  }

  // Profiles from social networks, and the guest's own

  getFacebookUserInfo(accessToken: string) {
    return this.call("GET FACEBOOK_USER_INFO_API", {
      query: { access_token: accessToken },
      read: facebookProfile,
      failure: unchanged,
    });
  }

  getGoogleUserInfo(accessToken: string) {
    return this.call("GET GOOGLE_USER_INFO_API", {
      query: { access_token: accessToken },
      read: googleProfile,
      failure: unchanged,
    });
  }

  performSocialLink(login: string, socialUID: string, socialMediaType: string) {
    return this.call<Envelope<unknown>>("POST SOCIAL_LINK", {
      body: { locale: this.client.locale, login, socialUID, socialEmail: login, socialMediaType },
      failure: unchanged,
    });
  }

  getCurrentUserProfile({ jwtToken }: { jwtToken?: Token }) {
    return this.call("GET PROFILE", { headers: bearer(jwtToken), read: userProfile });
  }
}

/** A build may add two flags to the sign-in's path. Their values depend on the kind of sign-in. */
const forPasswordSignIn = (path: string) =>
  path
    .replace("upgradeCommonCert=false", "upgradeCommonCert=true")
    .replace("commonCert=true", "commonCert=false");

const forSocialSignIn = (path: string) =>
  path
    .replace("upgradeCommonCert=true", "upgradeCommonCert=false")
    .replace("commonCert=false", "commonCert=true");
