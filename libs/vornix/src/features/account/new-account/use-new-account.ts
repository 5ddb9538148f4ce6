import { useRef } from "react";
import { useStore } from "vornix/core/use-store";
import type { User } from "vornix/core/user/user";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";

/** Returns the guest's choices, each with the function that saves it. */
function choices(user: User) {
  const { signUpModel: form } = user;
  const { restaurantName, restaurantNum } = form.restaurantDetails;
  return [
    {
      chosen: restaurantName && String(restaurantNum),
      save: () => user.updatePrefferedLocation(Number(restaurantNum)),
    },
    { chosen: String(form.dob), save: () => user.updateUserDob("SIGN_UP") },
    { chosen: form.eClubSubscriptions.join(), save: () => user.performSocialLoginJoinEClub() },
  ];
}

/**
 * `submit` sends the choices and closes the page, unless the birthday can't be saved. `skip` closes
 * it without saving.
 */
export function useNewAccount() {
  const { user } = useStore();
  const { isBusy, once, goBack } = useSubmitLock();
  const isPhoneApp = useIsPhoneApp();
  const saved = useRef<string[]>([]);
  const { userProfileModel, signUpModel } = user;

  function close() {
    // On the web, this page is a dialog. Clearing the flag closes it.
    if (isPhoneApp) goBack();
    userProfileModel.showPreferredLocationSelectionAfterCreateAccount = false;
  }
  async function submit() {
    const outcomes = await Promise.allSettled(
      choices(user).map(async ({ chosen, save }, part) => {
        // A retry sends only what has changed or was rejected.
        if (!chosen || saved.current[part] === chosen) return;
        await save();
        saved.current[part] = chosen;
      }),
    );
    if (outcomes.every(({ status }) => status === "fulfilled")) close();
  }
  const wantsOffers = userProfileModel.isSocialFlow && signUpModel.primaryEclubChecked;
  const { restaurantName } = signUpModel.restaurantDetails;
  return {
    isBusy,
    canSubmit: Boolean(wantsOffers || restaurantName || signUpModel.dob),
    submit: () => once(submit),
    skip: () => once(close),
  };
}
