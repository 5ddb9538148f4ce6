import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import { toInteger } from "vornix/foundation/conversions";
import { Errors } from "vornix/foundation/error-texts";
import { handle } from "vornix/foundation/handle";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import type { MobilePay } from "../mobile-pay";
import { recordError } from "../reports";

/**
 * The names of the settings for the tip: for to-go orders, and for checks at the table. `otherwise`
 * is the percentage if the setting `usual` is missing.
 */
const tipSettings = {
  order: {
    least: "min_tip_percentage",
    most: "max_tip_percentage",
    step: "max_tip_label_step",
    usual: "defaultTipPercentage",
    otherwise: 15,
  },
  table: {
    least: "mobile_pay_min_tip_percentage",
    most: "mobile_pay_max_tip_percentage",
    step: "mobile_pay_tip_label_step",
    usual: "defaultMobilePayTipPercentage",
    otherwise: 20,
  },
} as const;

/**
 * Loads the settings of Mobile Pay, and prepares the tip. If the settings can't be loaded, the site
 * opens its home page.
 */
export async function fetchSettings(store: MobilePay, isWanted: () => boolean) {
  const { payment, rootStore } = store;
  const { gratuityModel } = payment;
  const configs = store.appAttributes?.configs ?? {};
  const tip = tipSettings[payment.flow === PaymentFlow.MPAY_OPCIO ? "order" : "table"];
  const [failure, settings] = await handle(
    rootStore.user
      .getTokenSilentIfLoggedIn()
      .then((token) => ApiServices.Check.getMobilePayAppInitData(token)),
  );
  if (!isWanted()) return;
  runInAction(() => {
    gratuityModel.minTipPercentage = toInteger(configs[tip.least]) || 0;
    gratuityModel.maxTipPercentage = toInteger(configs[tip.most]) || 100;
    gratuityModel.tipLabelStep = toInteger(configs[tip.step]) || 10;
    if (failure) return;
    store.mobilePayAppAttributes = settings ?? undefined;
    const usual = configs[tip.usual];
    gratuityModel.selectedTipPercentage = usual ? Number(usual) : tip.otherwise;
    gratuityModel.showCustomAmount = false;
    gratuityModel.customAmount = "";
    payment.savedGiftCardsLimit = store.mobilePayAppAttributes?.savedGiftCardMaxLimit;
  });
  if (!failure) return;
  const { message } = ApiServices.Common.handleUIErrorAndOverride(failure, {
    title: "Unexpected Error",
    message: Errors.MOBILE_PAY_APP_INIT_FAILED.message,
  });
  rootStore.platformUtil.redirectToURL("/");
  recordError(store, message);
}
