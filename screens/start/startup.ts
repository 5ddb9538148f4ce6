import { observable, observableRef, runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { Root } from "vornix/core/root";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { sharedRun } from "vornix/foundation/guards/shared-run";
import { handle } from "vornix/foundation/handle";
import { initi18n } from "vornix/foundation/texts";
import { attempt } from "../../platform/start/attempt";

/** If the features' stores load longer than this (ms), the splash screen doesn't wait for them. */
const splashTime = 500;
/** Error dialogs wait until this long after the start (ms). */
const dialogFreeTime = 4_000;

/** What the startup calls besides the stores. */
interface Loads {
  loadAssets(conceptCode?: string): Promise<unknown>;
  /** Loads the code of the screens and of their stores. */
  loadScreens(): Promise<unknown>;
  hideSplash(): void;
}

/** Loads what every screen needs: texts, first stores, the brand's assets. */
export class Startup {
  /** Stays set while the next start runs. */
  @observableRef accessor error: unknown = null;
  @observable accessor isLoading = true;
  @observable accessor isFreshInstall = false;

  private isEarly = false;
  private readonly runs = new LatestRequest();
  private quiet: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly root: Root,
    private readonly loads: Loads,
  ) {}

  /** Resolves even if the start fails. */
  readonly runStartup = sharedRun(async () => {
    const isNewest = this.runs.start();
    runInAction(() => {
      this.isLoading = true;
    });
    const [failure] = await handle(this.load());
    if (!isNewest()) return;
    runInAction(() => {
      this.error = failure;
      this.isLoading = failure !== null;
    });
  });

  /**
   * Starts loading before the first view mounts, except on a fresh install, when the introduction
   * shows first.
   */
  async beginEarly() {
    const [, isFreshInstall] = await handle(this.root.platformUtil.isFreshInstall());
    if (isFreshInstall) return;
    this.isEarly = true;
    void this.runStartup();
  }

  /** Starts the app, unless `beginEarly` has. */
  begin() {
    if (!this.isEarly) void this.runStartup();
    this.isEarly = false;
  }

  /** Called when the guest retries. Starts with empty stores. */
  startAgain() {
    runInAction(() => {
      this.error ??= this.root.reloadFailure;
    });
    this.root.clearAll();
    this.runStartup.forget();
    return this.runStartup();
  }

  /** Called when a new guest has finished the introduction. */
  finishIntroduction() {
    this.root.platformUtil.setFreshInstall(false);
    runInAction(() => {
      this.isFreshInstall = false;
    });
  }

  private async load() {
    const { root } = this;
    const { appMessages, platformUtil } = root;
    const isFreshInstall = await platformUtil.isFreshInstall();
    runInAction(() => {
      this.isFreshInstall = isFreshInstall;
    });
    clearTimeout(this.quiet);
    appMessages.supressErrorDialog = true;

    await this.measured("root_store_init", () => this.loadBrand());
    const slow = setTimeout(this.loads.hideSplash, splashTime);
    await this.measured("dovu_init", () => root.initComponent("DOVU"));
    clearTimeout(slow);

    this.quiet = setTimeout(() => {
      appMessages.supressErrorDialog = false;
    }, dialogFreeTime);
  }

  /** The brand that the servers name overrides the build's. */
  private async loadBrand() {
    const { root, loads } = this;
    const builtFor = root.styleCode;
    const [texts] = await Promise.all([
      ApiServices.Common.getResourceBundles(),
      root.init(),
      loads.loadScreens(),
      this.loadAssets(builtFor),
    ]);
    const code = root.common.appAttributes?.currentConceptCode;
    if (code) root.styleCode = code;
    await Promise.all([initi18n(texts), code !== builtFor && this.loadAssets(code)]);
  }

  /** Doesn't throw: the app also works without the brand's fonts. */
  private loadAssets(conceptCode?: string) {
    return attempt("the brand's assets", () => this.loads.loadAssets(conceptCode));
  }

  private async measured(name: string, work: () => Promise<unknown>) {
    const { platformUtil } = this.root;
    void ignoreFailure(platformUtil.startTrace(name));
    try {
      await work();
    } finally {
      void ignoreFailure(platformUtil.stopTrace(name));
    }
  }
}
