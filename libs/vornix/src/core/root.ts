import { action, computed, configure, observable, observableRef, runInAction } from "mobx";
import { clearExpiredCacheEntries } from "vornix/api/cache/response-cache";
import { BrandRules } from "vornix/foundation/brand-rules";
import { sharedRun } from "vornix/foundation/guards/shared-run";
import { handle } from "vornix/foundation/handle";
import { actionWrite } from "./action-write";
import { Base, type Store } from "./base";
import { Common } from "./common/common";
import { Messages } from "./messages/messages";
import { Network } from "./network/network";
import {
  type PageStoreName,
  pageStoreNames,
  type Slot,
  type StoreFactories,
  type StoreFlags,
} from "./page-stores";
import type { NotificationType, PlatformUtil } from "./platform-util";
import { returnToForeground } from "./return-to-foreground";
import type { RootInterface } from "./root-interface";
import { refreshKeys, screenKeys } from "./screen-keys";
import { User } from "./user/user";

// Lets the group's own pages change fields outside of MobX actions.
configure({ enforceActions: "never" });

export interface AppLayout {
  width: number;
  height: number;
  keyboardShown?: boolean;
}

/** Holds the app's stores. Screens request the stores that they need by a screen key. */
export class Root extends Base implements RootInterface {
  /** An error that the phone app shows when its screens mount. */
  @observableRef accessor error: Error | null = null;
  /** Set at the start and after a long absence: somebody else may be using the phone. */
  mustRecogniseGuest = true;
  /** Why the last reload failed, or null. */
  @observableRef accessor reloadFailure: unknown = null;

  /** Set by hand. `refreshInProgress` also counts the work of `cover()`. */
  @observable accessor _refreshInProgress = false;
  /** How many callers of `cover()` are waiting. */
  @observable private accessor covers = 0;
  @observable accessor initInProgress = false;
  @observable accessor reloadInProgress = false;

  @observable accessor winWidth: number | undefined;
  @observable accessor winHeight: number | undefined;
  @observable accessor keyboardShow: boolean | undefined;
  /** The concept code of the brand whose pictures and icons the app shows. */
  @observable accessor styleCode: string | undefined;
  @observable accessor lastPauseTimeStamp: number | null = null;
  @observable accessor showLocationPermissionPopup = false;
  @observable accessor _timeSinceStartup: number | undefined;
  private _marketingCloudVisitorId: string | undefined;
  private _applicationVersion = "";

  appMessages: Messages;
  common: Common;
  network: Network;
  user: User;

  /** This slot and the next four are observable, so that components see a replaced store. */
  @observableRef accessor menuList: Slot<"menuList"> = null;
  @observableRef accessor dineInOrder: Slot<"dineInOrder"> = null;
  @observableRef accessor checkout: Slot<"checkout"> = null;
  /** Mobile Pay has a payment store of its own. */
  @observableRef accessor orderPayment: Slot<"orderPayment"> = null;
  @observableRef accessor mobilePay: Slot<"mobilePay"> = null;
  restaurant: Slot<"restaurant"> = null;
  delivery: Slot<"delivery"> = null;
  gcCheckout: Slot<"gcCheckout"> = null;
  curbside: Slot<"curbside"> = null;
  orderConfirmation: Slot<"orderConfirmation"> = null;
  orderStatus: Slot<"orderStatus"> = null;
  payNow: Slot<"payNow"> = null;
  joinWaitlist: Slot<"joinWaitlist"> = null;
  waitListVisibility: Slot<"waitListVisibility"> = null;
  reservation: Slot<"reservation"> = null;
  privateDining: Slot<"privateDining"> = null;
  wineList: Slot<"wineList"> = null;
  wineLocker: Slot<"wineLocker"> = null;
  contactUs: Slot<"contactUs"> = null;
  receiptPortal: Slot<"receiptPortal"> = null;
  liveMusic: Slot<"liveMusic"> = null;
  happyHour: Slot<"happyHour"> = null;

  private readonly loadAll = sharedRun(() =>
    this.runWithFlag("initInProgress", () =>
      Promise.all([this.start(this.filledStores()), clearExpiredCacheEntries(this.platformUtil)]),
    ),
  );
  private freshStarts = 0;

  constructor(
    readonly platformUtil: PlatformUtil,
    private readonly factories: StoreFactories = {},
  ) {
    super();
    this.appMessages = new Messages(this);
    this.common = new Common(this);
    this.network = new Network(this);
    this.user = new User(this);
  }

  /** The payment store of the screen in front. */
  get payment(): Slot<"orderPayment"> {
    return this.mobilePay?.isInFront ? this.mobilePay.payment : this.orderPayment;
  }

  set payment(store) {
    this.orderPayment = store;
  }

  /** While true, the screen is covered. */
  @computed get refreshInProgress() {
    return this._refreshInProgress || this.covers > 0;
  }

  /**
   * Set this only before the page is left, and use `cover()` otherwise. The group's own pages set it,
   * too. False doesn't end what `cover()` waits for.
   */
  set refreshInProgress(isRunning: boolean) {
    this._refreshInProgress = isRunning;
  }

  @computed get isMobile() {
    return this.winWidth !== undefined && this.winWidth < 768;
  }

  @computed get acceptClientType() {
    return this.isMobile ? "mobile-togo-tokenizecard" : "desktop-togo-tokenizecard";
  }

  @computed get orientation() {
    return (this.winWidth ?? 0) > (this.winHeight ?? 0) ? "LANDSCAPE" : "PORTRAIT";
  }

  @computed get isWineListAvailable() {
    return Boolean(new BrandRules(this.conceptCode).isWineListAvailable());
  }

  @computed get isWineLockerAvailable() {
    return Boolean(new BrandRules(this.conceptCode).isWineLockerAvailable());
  }

  @computed get timeSinceStartup() {
    return this._timeSinceStartup ?? 0;
  }

  @actionWrite set timeSinceStartup(milliseconds: number) {
    this._timeSinceStartup = milliseconds;
  }

  get applicationVersion() {
    return this._applicationVersion;
  }

  marketingCloudVisitorId() {
    return this._marketingCloudVisitorId;
  }

  private get conceptCode() {
    return this.common.appAttributes?.currentConceptCode;
  }

  /** Loads all existing stores. Starts no second load while stores are loading. */
  init(): Promise<void> {
    this._applicationVersion = this.platformUtil.getApplicationVersion();
    if (this.initInProgress && !this.loadAll.isRunning()) return Promise.resolve();
    return this.loadAll();
  }

  /** Loads the code of a screen key's stores, so that `initComponent` can create them at once. */
  async loadComponent(key: string) {
    await Promise.all(this.loadCode((screenKeys[key] ?? []).map(({ name }) => name)));
  }

  /** Creates and loads a screen key's missing stores. `CreationRule` describes the options. */
  async initComponent(key: string, reinit = false, reuse = true) {
    const keyed = (screenKeys[key] ?? []).filter(({ wanted }) => !wanted || wanted(this));
    const loads = this.loadCode(keyed.map(({ name }) => name));
    const isCurrent = this.untilCleared();
    if (loads.length) await Promise.all(loads);
    // `clearAll()` may have replaced the stores meanwhile, and the new ones must load first.
    if (!isCurrent()) return;
    const toRun: Store[] = [];
    for (const { name, rule, flags } of keyed) {
      const kept = this[name];
      if (!kept || (rule.replaceable && !reuse)) {
        const created = this.create(name, flags);
        if (created) toRun.push(created);
      } else if (rule.rerunnable && reinit) toRun.push(kept);
    }
    if (toRun.length) await this.runWithFlag("initInProgress", () => this.start(toRun));
  }

  /** Creates a screen key's missing stores, and refreshes them unless stores are loading. */
  async refreshComponent(key: string) {
    const names = refreshKeys[key] ?? [];
    const loads = this.loadCode(names);
    if (loads.length) await Promise.all(loads);
    const created = names
      .filter((name) => !this[name])
      .map((name) => this.create(name))
      .filter((store) => store !== null);
    if (!created.length || this.refreshInProgress || this.initInProgress) return;
    await this.runWithFlag("refreshInProgress", () =>
      Promise.all(created.map((store) => store.refresh())),
    );
  }

  refresh() {
    return this.runWithFlag("refreshInProgress", () =>
      Promise.all(this.filledStores().map((store) => store.refresh())),
    );
  }

  async reset() {
    if (this.refreshInProgress) return;
    await this.runWithFlag(
      "refreshInProgress",
      () => Promise.all(this.filledStores().map((store) => store.reset())),
      false,
    );
  }

  /** Drops all stores except `network`. Call `init()` afterwards to load the new ones. */
  @action clearAll() {
    this.freshStarts += 1;
    this.loadAll.forget();
    this.initInProgress = false;
    this.refreshInProgress = false;
    this.covers = 0;
    this.reloadFailure = null;
    for (const store of this.filledStores()) if (store !== this.network) void store.dispose();
    for (const name of pageStoreNames) this[name] = null;
    this.appMessages = new Messages(this);
    this.common = new Common(this);
    this.user = new User(this);
    this.create("joinWaitlist");
  }

  /** Replaces the stores, and loads the new ones. Does nothing while a reload is running. */
  async reloadApp(options?: { disableAutoLogin?: boolean }) {
    if (this.reloadInProgress) return;
    if (options?.disableAutoLogin) this.user.loginModal.disableAutoLogin = true;
    this.reloadInProgress = true;
    const { lastPauseTimeStamp: lastPause } = this;
    this.clearAll();
    const isCurrent = this.untilCleared();
    try {
      await this.init();
      if (isCurrent()) await this.initComponent("DOVU");
      // The guest may have left the app again during the reload.
      if (this.lastPauseTimeStamp === lastPause) this.lastPauseTimeStamp = null;
    } catch (failure) {
      if (isCurrent()) {
        runInAction(() => {
          this.reloadFailure = failure;
        });
      }
      throw failure;
    } finally {
      this.reloadInProgress = false;
    }
  }

  /**
   * Covers the screen with the busy indicator until the work has ended, so that the guest can't
   * change anything. Dialogs and RETRY can be used meanwhile, but sheets can't, so the work mustn't
   * wait for an answer in one.
   */
  async cover<Result>(work: Promise<Result>): Promise<Result> {
    const isCurrent = this.untilCleared();
    this.covers += 1;
    try {
      return await work;
    } finally {
      if (isCurrent()) this.covers -= 1;
    }
  }

  onStateChange(state: string, when?: number) {
    return returnToForeground(this, state, when);
  }

  @action onAppLayout(layout?: AppLayout) {
    if (!layout) return;
    this.winHeight = layout.height;
    this.winWidth = layout.width;
    if (layout.keyboardShown !== undefined) this.keyboardShow = layout.keyboardShown;
  }

  onGeoFenceStateChange(event: unknown, region: unknown) {
    return this.menuList?.validateGeoFence?.(event, region);
  }

  onDeviceNotification(_notification?: NotificationType) {
    return this.menuList?.handleOnDeviceNotification?.();
  }

  @action showError(error?: Error | null) {
    if (error) this.error = error;
  }

  @action clearError() {
    this.error = null;
  }

  /** Returns a function that returns true until the next `clearAll()`. */
  private untilCleared() {
    const { freshStarts } = this;
    return () => freshStarts === this.freshStarts;
  }

  private filledStores(): Store[] {
    const first = [this.appMessages, this.common, this.network, this.user];
    const pages = pageStoreNames.map((name) => this[name]).filter((store) => store !== null);
    return [...first, ...pages];
  }

  /** Starts loading the code that missing stores still need. */
  private loadCode(names: PageStoreName[]) {
    return names.flatMap((name) => (!this[name] && this.factories[name]?.load?.()) || []);
  }

  /** Creates a store in its slot, and disposes of the previous one. */
  private create(name: PageStoreName, flags: StoreFlags = {}): Store | null {
    const created = this.factories[name]?.(this, flags) ?? null;
    if (!created) return null;
    void this[name]?.dispose();
    runInAction(() => {
      Object.assign(this, { [name]: created });
    });
    return created;
  }

  private start(stores: Store[]) {
    return Promise.all(
      stores.map((store) => {
        store.setupReactions();
        return store.init();
      }),
    );
  }

  private async runWithFlag(
    flag: "initInProgress" | "refreshInProgress",
    work: () => Promise<unknown>,
    readVisitorId = true,
  ) {
    const isCurrent = this.untilCleared();
    this[flag] = true;
    try {
      await work();
      if (!readVisitorId) return;
      // A failure is ignored, because the app works without analytics.
      const [, visitorId] = await handle(this.platformUtil.getMarketingCloudId());
      this._marketingCloudVisitorId = visitorId;
    } finally {
      if (isCurrent()) this[flag] = false;
    }
  }
}
