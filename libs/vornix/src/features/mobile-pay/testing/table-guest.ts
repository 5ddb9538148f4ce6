import { expect, onTestFinished, vi } from "vitest";
import type { TestAppOptions } from "vornix/core/testing/test-app";
import { openTestApp } from "vornix/core/testing/test-app";
import { toCents } from "vornix/features/checkout/payment/amounts/cents";
import { Payment } from "vornix/features/checkout/payment/payment";
import { card } from "vornix/features/checkout/payment/testing/open-payment";
import { findCheck } from "../../../../../../sandbox/world/checks";
import { MobilePay } from "../mobile-pay";
import { Route } from "../route";

// These tests really encrypt cards, which is slow while other tests run.
vi.setConfig({ testTimeout: 60_000 });

/** Codes of checks in the sandbox: of a printed check, and of a table. */
export const printedCode = "100200300001";
export const tableCode = "table0014sandbox0001";

export const mobilePayStores = {
  orderPayment: (root: ConstructorParameters<typeof Payment>[0]) => new Payment(root),
  mobilePay: (root: ConstructorParameters<typeof MobilePay>[0]) => new MobilePay(root),
};

/** Opens Mobile Pay. With `login`, the guest is signed in. */
export async function openMobilePay({
  login,
  ...options
}: TestAppOptions & { login?: string } = {}) {
  const app = openTestApp({ factories: mobilePayStores, ...options });
  onTestFinished(() => app.root.clearAll());
  await app.root.init();
  if (login) {
    app.mockSignIn(login);
    await app.root.user.doLogin();
  }
  await app.root.initComponent("MobilePay", true);
  return { ...app, ...tableGuest(app) };
}

type App = ReturnType<typeof openTestApp>;

/** What the app shows the guest about their payment. */
export interface ShownPayment {
  isPaid: boolean;
  /**
   * The sum of the guest's payments in cents, with tips. Null if the app only says that the check
   * is paid.
   */
  paid: number | null;
}

/** What the sandbox has charged for a check, in cents, with the tip. */
export const chargedFor = ({ sandbox }: Pick<App, "sandbox">, code: string) =>
  sandbox.world.payments.charges
    .filter(({ subject }) => subject === `check ${code}`)
    .reduce((sum, { amount, tip }) => sum + amount + tip, 0);

export function tableGuest(app: App) {
  const { root, sandbox, phone } = app;
  const store = root.mobilePay as MobilePay;
  const payment = store.payment;
  return {
    store,
    payment,
    /** The name of the current `Route`. */
    page: () => Object.entries(Route).find(([, route]) => route === store.route)?.[0],
    /** Enters a code and looks the check up. */
    async enter(code: string) {
      store.checkModel.errorMessage = "";
      store.checkModel.paymentCode = code;
      await store.loadCheck();
      // Wait until the phone's wallets are known.
      await vi.waitFor(() => expect(root.refreshInProgress).toBe(false));
    },
    /** A card ending in 0402 is refused by its bank. */
    chooseCard(number = "4000003000001111") {
      payment.activeOtherOptionTab = "cc";
      Object.assign(payment.creditCardInfo, card(number));
      store.emailReceiptModel.emailId = "ana@example.com";
    },
    /** The title, texts and code of the open error dialog. Null if none is open. */
    dialog() {
      const { showErrorDialog, title, subTitles, dialogueCode } = root.appMessages;
      return showErrorDialog ? [title, ...(subTitles ?? []), dialogueCode].join(" | ") : null;
    },
    /** Presses the button of the open dialog, which closes it first. */
    answer() {
      const { dialogOptions } = root.appMessages;
      root.appMessages.showErrorDialog = false;
      dialogOptions?.okBtnOnClick?.();
    },
    /** Reads the outcome from the screen and its dialogs. Closes a success dialog. */
    shownPayment(): ShownPayment {
      const { checkModel } = store;
      const { appMessages } = root;
      const { showSuccessDialog } = appMessages;
      const isSettled = /has been paid|been closed/.test(checkModel.errorMessage ?? "");
      const own = checkModel.preAppliedPayments.payments.filter(({ type }) => type !== "OTHER");
      if (showSuccessDialog) appMessages.showSuccessDialog = false;
      if (showSuccessDialog || isSettled) return { isPaid: true, paid: null };
      return {
        isPaid: store.route === Route.CONFIRMATION,
        paid: own.reduce(
          (sum, { amount, tipAmount }) => sum + toCents(amount) + toCents(tipAmount),
          0,
        ),
      };
    },
    payments: () => sandbox.calls.to("MOBILE_PAY_PAYMENT_API", "POST"),
    charged: (code = printedCode) => chargedFor(app, code),
    checkOf: (code = printedCode) => findCheck(sandbox.world, "PQ", code),
    /** The data of all analytics events with this name. */
    events: (name: string) =>
      phone.events.filter((event) => event.name === name).map(({ data }) => data),
  };
}
