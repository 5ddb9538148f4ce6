import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { CreditCardModel } from "vornix/core/account/credit-card-model";
import type { User } from "vornix/core/user/user";
import { handle } from "vornix/foundation/handle";
import { COUNTRIES } from "vornix/foundation/regions";
import { isZipValid } from "vornix/foundation/validation";

/** Fills in what a zip code tells of the place where a card's bills go. */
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
 * A failure leaves the address to the guest. An answer for a zip code changed since is dropped, and
 * what the guest has entered meanwhile stays.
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
