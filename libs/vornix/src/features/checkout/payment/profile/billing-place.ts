import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { CreditCardModel } from "vornix/core/account/credit-card-model";
import type { User } from "vornix/core/user/user";
import { handle } from "vornix/foundation/handle";
import { COUNTRIES } from "vornix/foundation/regions";
import { isZipValid } from "vornix/foundation/validation";

/**
 * Fills in the country of the billing zip code, and city and state if the whole address is
 * required.
 */
export async function followZipCode(form: CreditCardModel, user: User) {
  const { fullAVSEnabled, zipCode } = form;
  if (!(fullAVSEnabled && form.checkIfZipValid)) {
    const country = COUNTRIES.find(({ code }) => isZipValid(zipCode, code));
    if (!country) return;
    form.country = country.code;
  }
  if (fullAVSEnabled) await lookUpPlace(form, user);
}

/**
 * Fills in the zip code's city and state. Ignores a failure, a response for a previous zip code,
 * and fields that the guest has changed meanwhile.
 */
export async function lookUpPlace(form: CreditCardModel, user: User) {
  const { zipCode, country, city, state } = form;
  if (!zipCode) return;
  const token = await user.getTokenSilentIfLoggedIn();
  const place = { zipCode, country: country || "US" };
  const [, found] = await handle(ApiServices.Common.getCityStateFromZip(place, token));
  if (!found || form.zipCode !== zipCode) return;
  runInAction(() => {
    if (form.city === city) form.city = found.city ?? "";
    if (form.state === state) form.state = found.state ?? "";
  });
}
