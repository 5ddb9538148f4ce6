import ApiServices from "vornix/api/api-services";
import { Errors } from "vornix/foundation/error-texts";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { handle } from "vornix/foundation/handle";
import type { SignUpModel } from "../account/sign-up-model";
import { birthdayParts } from "./birthday";
import { tokenOrSignIn } from "./identity-sign-in";
import { finishSignIn } from "./password-sign-in";
import type { User } from "./user";

/** Creates an account from the sign-up form. Once the account exists, failures don't reject. */
export async function signUp(user: User) {
  const { signUpModel } = user;
  const account = accountOf(signUpModel);
  const jwtToken = await tokenOrSignIn(user);
  const [refusal] = await handle(ApiServices.User.signUp(account));
  if (refusal) throw readableRefusal(refusal, signUpModel.email);

  reportNewAccount(user);
  void ignoreFailure(user.saveCredentials(account.email, account.password));
  signUpModel.resetValues();
  const [, profile] = await handle(ApiServices.User.getCurrentUserProfile({ jwtToken }));
  finishSignIn(user, profile);
}

/** Uses the preferred restaurant's address, because the form doesn't ask for the guest's. */
function accountOf(form: SignUpModel) {
  const { restaurantDetails, socialLinkData } = form;
  const { month, day, year } = birthdayParts(form.dob);
  return {
    email: form.email.toLowerCase(),
    password: form.password,
    firstName: form.firstName,
    lastName: form.lastName,
    phone: form.phoneNumber,
    restaurantAddressType: "Primary",
    restaurantCity: restaurantDetails.restaurantCity,
    restaurantState: restaurantDetails.restaurantState,
    restaurantZip: restaurantDetails.restaurantZipCode,
    restaurantAddressLine1: restaurantDetails.restaurantAddressLineOne,
    restaurantAddressLine2: restaurantDetails.restaurantAddressLineTwo,
    restaurantCountry: restaurantDetails.restaurantCountry,
    guestType: "registered",
    preferredRestaurantId: restaurantDetails.restaurantId,
    dobDay: day,
    dobMonth: month,
    dobYear: year,
    primaryEmailOptin: form.subscribeToOffers ? "P" : "",
    socialEmail: socialLinkData.email,
    socialMediaType: socialLinkData.mediaType,
    socialUID: socialLinkData.socialUID,
  };
}

function reportNewAccount({ analyticsModel, signUpModel }: User) {
  const { restaurantZipCode, restaurantState, restaurantId, restaurantNum } =
    signUpModel.restaurantDetails;
  analyticsModel.dispatchOrderConfirmationAccCreat(
    String(restaurantZipCode ?? "").slice(0, 5),
    restaurantState,
    "US",
    birthdayParts(signUpModel.dob).year,
    restaurantId,
    restaurantNum,
  );
}

const readableRefusal = (refusal: unknown, email: string) =>
  ApiServices.Common.checkAndGetErrorDescription(refusal, {
    faultCode: "userAlreadyExists",
    faultCodeDescriptionOverride: `A user already exists with the login ${email}`,
  }) ?? Errors.CREATE_ACCOUNT_FAILURE;
