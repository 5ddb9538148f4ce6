import { runInAction } from "mobx";
import { startFingerprint } from "vornix/core/common/start-fingerprint";
import type { Root } from "vornix/core/root";
import { Payment } from "vornix/features/checkout/payment/payment";
import { inBackground } from "vornix/foundation/guards/in-background";
import { readJson } from "vornix/foundation/guards/read-json";
import { handle } from "vornix/foundation/handle";
import type { MobilePay } from "./mobile-pay";
import { Route } from "./route";

/** What a link to Mobile Pay contains: the code of a check, or the token of an order. */
interface VisitCodes {
  paymentCode?: string | null;
  shortToken?: string | null;
}

const isCodes = (value: unknown): value is VisitCodes =>
  typeof value === "object" && value !== null;

export const readCodes = (text: unknown) =>
  readJson(typeof text === "string" ? text : null, isCodes);

/** The next visit waits until the last one has ended. */
const endings = new WeakMap<Root, Promise<unknown>>();

/**
 * Prepares the stores. Resolves to false if the guest has left, or if the brand doesn't offer
 * Mobile Pay on this platform.
 */
export async function beginVisit(root: Root): Promise<boolean> {
  const ending = endings.get(root);
  await ending;
  await root.loadComponent("MobilePay");
  // The guest may already have left.
  if (endings.get(root) !== ending) return false;
  await root.initComponent("MobilePay", true);
  const { mobilePay: store, common } = root;
  if (!store) throw new Error("Mobile Pay has no store");
  const { isOffered } = store;
  const { isAppMobilePayEnabled, isWebMobilePayEnabled } = common.appAttributes ?? {};
  if (isOffered) startFingerprint(root, "isFraudProtectWebMobilePayEnabled");
  else if (isWebMobilePayEnabled) store.route = Route.SITE_WEB_ONLY;
  else if (isAppMobilePayEnabled) store.route = Route.SITE_APP_ONLY;
  else store.route = Route.SITE_MOBILE_PAY_UNAVAIALABLE;
  return isOffered;
}

/**
 * Returns whether the guest may pay. If not, opens the sign-in, or shows that Mobile Pay is
 * unavailable.
 */
export function admitGuest({ common, user, mobilePay }: Root): boolean {
  if (!common.mobilePayLoginEnforced) return true;
  const { loginModal, isLoggedIn, isMobilePayAvailable } = user;
  loginModal.showLoginModal = !isLoggedIn;
  if (!isLoggedIn) {
    runInAction(() => {
      loginModal.allowDismiss = false;
      loginModal.isLoginEnforced = true;
    });
  } else if (mobilePay && !isMobilePayAvailable) {
    mobilePay.route = Route.SITE_MOBILE_PAY_UNAVAIALABLE;
  }
  return isLoggedIn && isMobilePayAvailable;
}

/** Opens the check that a link names. */
export async function openCheckOfVisit(store: MobilePay, codes: VisitCodes) {
  const { checkModel } = store;
  const { paymentCode, shortToken } = codes;
  if (store.isBeingPaid && isOpenAlready(store, codes)) return;
  checkModel.errorMessage = "";
  store.shortToken = shortToken;
  if (shortToken) {
    await store.loadCheckForShortToken(shortToken);
    return;
  }
  if (!paymentCode) return;
  checkModel.paymentCode = paymentCode;
  if (!checkModel.isValid && store.route !== Route.CODE) {
    // Leave the previous check, so that the error shows below the field for the code.
    void store.forgetCheck();
    checkModel.paymentCode = paymentCode;
  }
  await store.loadCheck();
  store.dispatchMobilePayScan("link");
}

function isOpenAlready(store: MobilePay, { paymentCode, shortToken }: VisitCodes) {
  if (shortToken) return shortToken === store.shortToken;
  return paymentCode?.replaceAll("-", "") === store.checkModel.paymentCode.replaceAll("-", "");
}

/** Ends the visit, even one that is still beginning. */
export function endVisit(root: Root) {
  const { mobilePay: store, user } = root;
  if (store?.route === Route.CONFIRMATION && user.isLoggedIn) {
    inBackground(user.fetchAndUpdateUserProfile());
  }
  endings.set(root, handle(leave(root)));
}

async function leave(root: Root) {
  const { mobilePay: store } = root;
  const isReset = store?.reset();
  // The next visit must not reuse this payment.
  if (store) store.payment = new Payment(root);
  await isReset;
}
