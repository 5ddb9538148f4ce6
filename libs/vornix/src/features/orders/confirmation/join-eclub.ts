import ApiServices from "vornix/api/api-services";
import type { Root } from "vornix/core/root";
import { ERROR_STRINGS, Errors } from "vornix/foundation/error-texts";
import { handle } from "vornix/foundation/handle";
import { t } from "vornix/foundation/texts";

interface Membership {
  email: string;
  signUpSource: string;
  /** The clubs of the sister brands. */
  clubs: string[];
}

/** Subscribes a guest to the eClub. It never rejects: a dialog shows the result. */
export async function joinEclub(
  { user, appMessages }: Root,
  membership: Membership,
  tellsMembers = true,
) {
  const { email, signUpSource, clubs } = membership;
  const [failure, response] = await handle(
    ApiServices.Confirmation.setJoinEClub(email, signUpSource, clubs),
  );
  if (!failure) {
    if (tellsMembers && response?.guestAlreadySubscribed) {
      appMessages.showError("Error", "You are already subscribed to the eClub.");
    } else {
      user.analyticsModel.processEClubEvent(clubs, signUpSource);
      appMessages.showError("Success", "You have been subscribed to the eClub.");
    }
    return response;
  }
  const { title, message, errorCode } = ApiServices.Common.handleUIErrorAndOverride(failure, {
    title: ERROR_STRINGS.SORRY_SOMETHING_WENT_WRONG as string,
    message: Errors.JOIN_ECLUB_FAILED.message,
    errorCode: "",
  });
  if (errorCode === "EC402") {
    appMessages.showError(
      t("text.eclub.guest_already_subscribed_popup_heading", "Great news!"),
      t(
        "text.eclub.guest_already_subscribed_popup_description",
        "You are already subscribed to the eClub and should be in on all the latest news, special offers and more",
      ),
    );
  } else appMessages.showError(title, message, null, { undismissible: true, okBtnText: "Okay" });
}
