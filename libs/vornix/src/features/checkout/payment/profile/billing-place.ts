import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { handle } from "vornix/foundation/handle";
import { COUNTRIES } from "vornix/foundation/regions";
import { isZipValid } from "vornix/foundation/validation";
import type { Payment } from "../payment";

/** Fills in what a zip code tells of the place where a card's bills go. */
export class BillingPlace {
  private readonly lookUps = new LatestRequest();

  constructor(private readonly store: Payment) {}

  follow() {
    const form = this.store.creditCardInfo;
    const { fullAVSEnabled, zipCode } = form;
    if (!(fullAVSEnabled && form.checkIfZipValid)) {
      const country = COUNTRIES.find(({ code }) => isZipValid(zipCode, code));
      if (!country) return;
      form.country = country.code;
    }
    if (fullAVSEnabled) void this.resolve();
  }

  /** A failure leaves the address to the guest, and so does a zip code changed meanwhile. */
  async resolve() {
    const form = this.store.creditCardInfo;
    const isNewest = this.lookUps.start();
    const { zipCode, country } = form;
    if (!zipCode) return;
    const token = await this.store.rootStore.user.getTokenSilentIfLoggedIn();
    const place = { zipCode, country: country || "US" };
    const [, found] = await handle(ApiServices.Common.getCityStateFromZip(place, token));
    if (!found || !isNewest() || form.zipCode !== zipCode) return;
    runInAction(() => {
      form.city = found.city ?? "";
      form.state = found.state ?? "";
    });
  }
}
