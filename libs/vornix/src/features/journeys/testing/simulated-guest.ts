import { reaction, when } from "mobx";
import type { Root } from "vornix/core/root";
import {
  AppCrash,
  loadStores,
  networkFaults,
  retryLostCalls,
  settled,
  wait,
} from "vornix/core/testing/bad-network";
import { openTestApp } from "vornix/core/testing/test-app";
import { seeConfirmation } from "vornix/features/checkout/testing/checkout-guest";
import {
  closeDeliveryError,
  currentDeliveryError,
  isDeliveryErrorShown,
} from "vornix/features/delivery/view/refusals/current-delivery-error";
import { pageStores } from "vornix/features/page-stores";
import { handle } from "vornix/foundation/handle";
import { createRandom } from "../../../../../../sandbox/frame/random";
import { brands, type ConceptCode } from "../../../../../../sandbox/world/brands";
import { busyFlags } from "./busy-flags";
import { changeSettings } from "./other-settings";

export type Steps = Record<string, () => Promise<unknown>>;

/**
 * A part of the app that a simulated guest uses, such as orders or reservations. `steps` returns
 * what the guest can do at the moment.
 */
export interface Activity {
  steps(): Steps;
  /**
   * Compares what the app has shown with the server's data. Called over a good network, when
   * nothing is running.
   */
  compare(): Promise<void> | void;
}

/** The time limit of a step in milliseconds of real time, which the fake timers don't change. */
const maxWait = 30_000;
const { setTimeout: startRealTimer, clearTimeout: stopRealTimer } = globalThis;

/** A simulated guest who uses the app over a bad network. */
export class SimulatedGuest {
  readonly app: ReturnType<typeof openTestApp>;
  /** A log of the guest's steps, which is printed if the journey fails. */
  readonly diary: string[] = [];
  /** All routes that the app has opened since its first start. */
  readonly routes: { path: string; params?: unknown }[] = [];
  /** The activities with a request whose result the app hasn't shown clearly. */
  readonly unsureOf = new Set<Activity>();
  private readonly random: () => number;
  private readonly crash: AppCrash;
  private stopReactions = () => {};

  constructor(
    readonly seed: number,
    readonly brand: ConceptCode,
  ) {
    this.random = createRandom(seed);
    this.app = openTestApp({
      seed,
      brand,
      factories: pageStores,
      platform: {
        canMakeApplePayPayment: async () => true,
        navigateToRoute: (path, params) => {
          this.routes.push({ path, params });
          if (path === "/commerce/order-confirmation") void seeConfirmation(this.app, params);
        },
      },
    });
    // Every second guest has a brand with randomly changed settings.
    if (seed % 2) changeSettings(this.app.sandbox, createRandom(seed), this.note);
    this.crash = new AppCrash(this.app.sandbox);
  }

  get root() {
    return this.app.root;
  }
  get firstRestaurant() {
    return brands[this.brand].firstNumber;
  }
  get restaurantWithTables() {
    return this.firstRestaurant + 1;
  }

  happens = (chance: number) => this.random() < chance;
  oneOf = <Choice>(choices: readonly Choice[]) =>
    choices[Math.floor(this.random() * choices.length)];
  note = (text: string) => void this.diary.push(text);

  /** Ends the app and starts it again. A failed start is repeated with new stores. */
  async openApp() {
    await this.app.restart(async (root) => {
      this.stopReactions();
      // The network store's timer would make the fake time advance in small steps.
      root.network.init = async () => {};
      root.onAppLayout({ width: 390, height: 844 });
      const ends = [retryLostCalls(root, false), this.closeDeliveryDialogs(root)];
      this.stopReactions = () => {
        for (const end of ends) end();
      };
      await loadStores(this.root);
    });
    await this.root.user.trySilentLogin();
  }

  /**
   * Closes the dialogs about a delivery that isn't possible as planned, because the checkout can wait
   * for them.
   */
  private closeDeliveryDialogs(root: Root) {
    const close = () => {
      this.note(`  delivery: ${currentDeliveryError(root)}`);
      closeDeliveryError(root);
      if (root.delivery) root.delivery.deliveryModel.isUnableDeliveryModelOpen = false;
    };
    return reaction(
      () => isDeliveryErrorShown(root),
      (isRefused) => void (isRefused && setTimeout(close, 2000)),
    );
  }

  /**
   * Waits until the app has reloaded, as after signing in or out. If that fails, loads the stores
   * again.
   */
  private async untilLoaded() {
    await when(() => !this.root.reloadInProgress);
    if (!this.root.reloadFailure) return;
    this.note("  the app could not start");
    this.root.clearAll();
    await loadStores(this.root);
  }

  spoilNetwork() {
    const { faults } = this.app.sandbox;
    faults.clear();
    const chance = 0.08 / networkFaults.length;
    for (const trouble of networkFaults) faults.add({ ...trouble, chance });
    if (this.seed % 5) return;
    // For every fifth guest, about half of the requests with these methods get a gateway timeout.
    for (const method of ["POST", "PUT", "DELETE"] as const) {
      faults.add({ effect: "abandoned", status: 504, delay: 45_000, method, chance: 0.5 });
    }
  }

  /** Runs a step, during which the app may end. Returns false if it has ended. */
  async take(name: string, step: () => Promise<unknown>) {
    this.note(name);
    const before = this.app.sandbox.calls.all.length;
    const isLucky = this.happens(0.9);
    const calls = isLucky ? Number.POSITIVE_INFINITY : Math.ceil(this.random() * 8);
    const work = handle(step()).then(([failure]) => {
      if (failure) this.note(`  rejected: ${failure.message}`);
    });
    let timer: ReturnType<typeof startRealTimer> | undefined;
    const isStuck = new Promise<never>((_, refuse) => {
      timer = startRealTimer(() => refuse(new Error(`${name} never ended`)), maxWait);
    });
    const end = this.crash.during(Promise.race([work, isStuck]), calls);
    const outcome = await end.finally(() => stopRealTimer(timer));
    for (const { fault, method, path } of this.app.sandbox.calls.all.slice(before)) {
      if (fault) this.note(`  ${fault}: ${method} ${path}`);
    }
    if (outcome === "dead") {
      this.note("  the app ends");
      await this.openApp();
      return false;
    }
    await this.untilLoaded();
    return true;
  }

  async send<Result>(activity: Activity, work: Promise<Result>) {
    const { root } = this;
    const wasUnsure = this.unsureOf.has(activity);
    this.unsureOf.add(activity);
    const result = await work;
    // A step ends with its app, whose timers run on.
    if (root !== this.root) return new Promise<never>(() => {});
    if (!wasUnsure && !this.dialog()?.startsWith("Not Confirmed Yet"))
      this.unsureOf.delete(activity);
    return result;
  }

  /** Returns the title and text of the open dialog, or null. */
  dialog() {
    const { showErrorDialog, showSuccessDialog, title, subTitles } = this.root.appMessages;
    const isOpen = showErrorDialog || showSuccessDialog;
    return isOpen ? [title, ...(subTitles ?? [])].filter(Boolean).join(": ") : null;
  }

  /** Closes each dialog by pressing one of its buttons. */
  async closeDialogs() {
    for (let count = 0; this.dialog() !== null; count += 1) {
      if (count === 20) throw new Error(`A dialog comes again and again: ${this.dialog()}`);
      const { appMessages } = this.root;
      const { dialogOptions } = appMessages;
      const cancels = Boolean(dialogOptions?.cancelBtnText) && this.happens(0.5);
      this.note(`  "${this.dialog()}" ${cancels ? "cancel" : "ok"}`);
      appMessages.showErrorDialog = false;
      appMessages.showSuccessDialog = false;
      if (cancels) dialogOptions?.cancelBtnOnClick?.();
      else dialogOptions?.okBtnOnClick?.();
      await wait(1);
      await this.untilLoaded();
    }
  }

  /** Restores the network, and waits until nothing is running. */
  async rest() {
    this.app.sandbox.faults.clear();
    await settled();
    await this.untilLoaded();
    await this.closeDialogs();
    await settled();
    await this.closeDialogs();
  }

  busyFlags = () => busyFlags(this.root);

  leave() {
    this.stopReactions();
    this.root.clearAll();
  }
}
