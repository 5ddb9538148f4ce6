import ApiServices from "vornix/api/api-services";
import { ERROR_STRINGS, Errors } from "vornix/foundation/error-texts";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import { t } from "vornix/foundation/texts";
import type { User } from "../user/user";
import { guestOfForm, guestOfNewAccount } from "./subscription";

const sourceOf = (user: User) => user.getSignUpSource()?.signupSource ?? "KORVEL";

function joining(user: User, clubs: string[], userInfo: object) {
  const secondarySubscriptions = clubs.length > 0 ? [...clubs] : undefined;
  const signUpSource = sourceOf(user);
  return { signUpSource, subscriptionStatus: "P", secondarySubscriptions, userInfo };
}

/** Joins with the form's data. */
export async function joinEclub(user: User) {
  const { joinEclubModel: form, analyticsModel } = user;
  const { platformUtil, appMessages } = user.rootStore;
  const guest = guestOfForm(form, user.userProfile);
  const subscription = joining(user, form.secondarySubscriptions, guest);
  const [refusal, response] = await handle(ApiServices.JoinEClub.setJoinEclub(subscription));
  if (refusal) {
    const { title, message, errorCode } = ApiServices.Common.handleUIErrorAndOverride(refusal, {
      title: ERROR_STRINGS.SORRY_SOMETHING_WENT_WRONG as string,
      message: Errors.JOIN_ECLUB_FAILED.message,
      errorCode: "",
    });
    if (errorCode === "EC402") return showAlreadySubscribed(user);
    return appMessages.showError(title, message, null, { undismissible: true, okBtnText: "Okay" });
  }
  if (response.data.guestAlreadySubscribed) return showAlreadySubscribed(user);

  const formType = form.isFromAppPunchout ? "eclub_punchout_App" : "eclub";
  platformUtil.dispatchEvent("AnalyticsEvent", "Form Submit", { formType });
  analyticsModel.processEClubEvent(subscription.secondarySubscriptions, subscription.signUpSource);
  form.subscriptionStatus = subscription.subscriptionStatus;
  platformUtil.goToURL("/customer-service/join-eclub/confirmation");
}

const showAlreadySubscribed = ({ rootStore }: User) =>
  rootStore.appMessages.showError(
    t("text.eclub.guest_already_subscribed_popup_heading", "Great news!"),
    t(
      "text.eclub.guest_already_subscribed_popup_description",
      "You are already subscribed to the eClub and should be in on all the latest news, special offers and more!",
    ),
  );

export async function leaveEclub(user: User) {
  const { joinEclubModel: form, rootStore } = user;
  const [refusal] = await handle(
    ApiServices.JoinEClub.setJoinEclub({
      signUpSource: sourceOf(user),
      subscriptionStatus: "U",
      userInfo: { email: form.unsubEmail },
    }),
  );
  if (!refusal) {
    form.hasUnsubscribedSuccessfully = true;
    return;
  }
  const { message } = ApiServices.Common.handleUIErrorAndOverride(refusal, {
    message: Errors.UNSUBSCRIBE_ECLUB_FAILED.message,
  });
  rootStore.appMessages.showError(ERROR_STRINGS.SORRY_SOMETHING_WENT_WRONG, message);
}

/** Joins the eClub with the data of a new account. Ignores the service's response. */
export async function joinEclubWithNewAccount(user: User) {
  const { signUpModel, userProfile, rootStore } = user;
  try {
    const guest = guestOfNewAccount(signUpModel, userProfile);
    const subscription = joining(user, signUpModel.eClubSubscriptions, guest);
    await ignoreFailure(ApiServices.JoinEClub.setJoinEclub(subscription));
  } catch (failure) {
    Logger.log(failure);
    const { message } = Errors.JOIN_ECLUB_FAILED;
    const options = { undismissible: true, okBtnText: "Okay" };
    rootStore.appMessages.showError(ERROR_STRINGS.UNEXPECTED_ERROR, message, null, options);
  }
}

/**
 * Counts the press if the form is invalid, so that its errors show. Ignores presses after joining,
 * while the next page loads.
 */
export function pressJoin(user: User) {
  const { joinEclubModel: form } = user;
  if (form.subscriptionStatus) return;
  form.isSubmitClicked = form.isValid ? 0 : form.isSubmitClicked + 1;
  if (form.isValid) void user.performJoinEclub();
}

export function pressUnsubscribe(user: User) {
  const { joinEclubModel: form } = user;
  form.isUnsubscribeSubmitClicked = form.isUnsubValid ? 0 : form.isUnsubscribeSubmitClicked + 1;
  if (form.isUnsubValid) void user.performUnsubscribe();
}

/** Fills in a signed-in guest's data where the form is empty. */
export function fillJoinForm({ userProfile, joinEclubModel: form }: User) {
  if (!userProfile?.userId) return;
  form.firstName ||= userProfile.firstName ?? "";
  form.email ||= userProfile.login ?? "";
  form.lastName ||= userProfile.lastName ?? "";
}

export const reportJoinStart = (user: User) =>
  user.rootStore.platformUtil.dispatchEvent("AnalyticsEvent", "eClubOptinStart", {
    signupChannel: sourceOf(user),
  });
