import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { TableCheck } from "vornix/api/types/check-types";
import { DialogueCodes } from "vornix/foundation/dialogue-codes";
import { handle } from "vornix/foundation/handle";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import type { MobilePay } from "../mobile-pay";
import { reportFailedStep, reportStep, sumsOf } from "../reports";
import { Route } from "../route";
import { fetchSettings } from "./fetch-settings";
import { showLoadFailure } from "./load-failures";
import { receiveCheck } from "./receive-check";
import { offerWallets } from "./wallet-offer";

const { MPAY_CLQ, MPAY_TLQ, MPAY_OPCIO } = PaymentFlow;

/**
 * Returns the flow by the code's length. Printed codes are the shortest, those of to-go orders the
 * longest.
 */
export function flowOf(paymentCode: string): PaymentFlow {
  if (paymentCode.length <= 16) return MPAY_CLQ;
  return paymentCode.length >= 37 ? MPAY_OPCIO : MPAY_TLQ;
}

/**
 * Looks up the check of the entered code. Ignores the response if a newer request has started or
 * the guest has left.
 */
export async function loadCheck(store: MobilePay, goToPayment: boolean) {
  const { checkModel, payment } = store;
  const { paymentCode } = checkModel;
  store.setPaymentFlow(paymentCode);
  if (!store.canLoadCheck) {
    checkModel.dialogueCode = DialogueCodes.PAYMENT_CODE_REGEX_VALIDATION;
    checkModel.errorMessage = "Invalid Payment code.";
    return;
  }
  const isNewest = store.checkRequests.start();
  const { flow } = payment;
  const opensPayment = goToPayment || store.isPrintedCheck;
  store.route = opensPayment ? Route.CHECKOUT_LOADING : Route.DIGITAL_CHECK_LOADING;
  // Wait for a payment in progress, so that the loaded check contains it.
  await store.sending;
  await fetchSettings(store, isNewest);
  const [failure, check] = await handle(findCheck(store, paymentCode));
  if (!isNewest()) return;
  runInAction(() => {
    // Restore what an invalid code, entered meanwhile, has replaced.
    payment.flow = flow;
    checkModel.paymentCode = paymentCode;
    checkModel.errorMessage = "";
    checkModel.dialogueCode = null;
    if (failure) showLoadFailure(store, failure);
    else openCheck(store, check, opensPayment);
  });
}

async function findCheck({ rootStore }: MobilePay, paymentCode: string) {
  const token = await rootStore.user.getTokenSilentIfLoggedIn();
  const check = await ApiServices.Check.getCheckDetails(token, { paymentCode });
  if (!check?.order) throw new Error("The answer holds no check");
  return check;
}

function openCheck(store: MobilePay, check: TableCheck, opensPayment: boolean) {
  const { checkModel, payment } = store;
  const { order, mobilePayEnable } = check;
  if (payment.flow === MPAY_TLQ && !mobilePayEnable?.tableMobilePayEnable) {
    void store.reset();
    return;
  }
  const isSaved = store.checkForSavedSettlementInformation(order?.paymentItems);
  if (payment.flow === MPAY_OPCIO && isSaved) {
    const message = "Check has already been paid!";
    checkModel.dialogueCode = DialogueCodes.CHECK_ALREADY_PAID;
    checkModel.callInError = { title: "", message, icon: "CHECK" };
    store.route = Route.CALL_IN_FLOW_ERROR;
    return;
  }
  payment.gratuityModel.customMaxGratuityValue = Number(check.customMaxGratuityValue) || 999;
  if ((order?.balance?.value ?? 1) <= 0) {
    checkModel.dialogueCode = DialogueCodes.CHECK_CLOSED;
    store.route = Route.CHECK_CLOSED;
    return;
  }
  const { primaryMobilePay, secondaryMobilePay } = store.checkForMobilePayAvailability(
    check.isWebMobilePayEnabled ?? true,
    check.isAppMobilePayEnabled ?? true,
  );
  if (primaryMobilePay.isAvailable) showCheck(store, check, opensPayment);
  else if (secondaryMobilePay.isAvailable) {
    const { isWeb } = secondaryMobilePay;
    store.route = isWeb ? Route.LOCATION_WEB_ONLY : Route.LOCATION_APP_ONLY;
    const place = isWeb ? "Web" : "App";
    reportFailedStep(store, "MobilePay", `Mobile Pay available on ${place} only.`);
  } else {
    store.route = Route.LOCATION_MOBILE_PAY_UNAVAIALABLE;
    reportFailedStep(store, "MobilePay", "Mobile Pay unavailable.");
  }
}

function showCheck(store: MobilePay, check: TableCheck, opensPayment: boolean) {
  const { paymentCode, order: before } = store.checkModel;
  if (check.paymentCode !== before?.paymentCode) store.shownInitialCheckForMPAY = false;
  // The card form sets this again if it needs the whole address.
  store.payment.creditCardInfo.fullAVSEnabled = false;
  void offerWallets(store, check);
  receiveCheck(store, check);
  store.breadSticksModel.checkDetailItems = check.order?.packagingItems;
  if (!store.isApp) store.rootStore.platformUtil.addUrlParam("paymentCode", paymentCode);
  if (opensPayment) {
    store.shownInitialCheckForMPAY = true;
    store.route = Route.CHECK;
  } else store.route = Route.VIEW_CHECK;
  const { restNumber: restNum } = check;
  reportStep(store, "MobilePay", { paymentCode, success: true, restNum, ...sumsOf(store) });
}
