import { observable, observableRef, runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { Root } from "vornix/core/root";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { sharedRun } from "vornix/foundation/guards/shared-run";
import { handle } from "vornix/foundation/handle";
import { initi18n } from "vornix/foundation/texts";
import { attempt } from "../../platform/start/attempt";

/** Stores that load sooner lead from the splash screen straight into the app. */
const splashTime = 500;
/** For so long after the start, failures of what goes on loading stay without a dialog. */
const quietTime = 4_000;

/** What the steps load beside the stores. */
interface Loads {
  loadAssets(conceptCode?: string): Promise<unknown>;
  /** The code of the screens that follow, and of their stores. */
  loadScreens(): Promise<unknown>;
  hideSplash(): void;
}

/**
 * Loads what every screen needs: the texts, the first stores, the brand's assets. It outlives the
 * view that shows it, so a connection that is lost on the way doesn't begin everything twice.
 */
export class Startup {
  /** Why the app could not start. It stays until a later try succeeds. */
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

  /** Resolves when the steps have succeeded or failed. */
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
   * Begins before there is a view. The first one to come takes this run over. New guests are welcomed
   * first: what loads would only hold that up, and then has time while they read.
   */
  async beginEarly() {
    const [, isFreshInstall] = await handle(this.root.platformUtil.isFreshInstall());
    if (isFreshInstall) return;
    this.isEarly = true;
    void this.runStartup();
  }

  /** For a view that has come. */
  begin() {
    if (!this.isEarly) void this.runStartup();
    this.isEarly = false;
  }

  /** The guest tries again, from clean stores. */
  startAgain() {
    runInAction(() => {
      this.error ??= this.root.reloadFailure;
    });
    this.root.clearAll();
    this.runStartup.forget();
    return this.runStartup();
  }

  /** The new guest has seen the introduction. */
  welcomed() {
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
    }, quietTime);
  }

  /** The servers have the last word on the brand, whatever the build was made for. */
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

  /** A guest can do without a brand's type, but not without the app. */
  private loadAssets(conceptCode?: string) {
    return attempt("the brand's assets", () => this.loads.loadAssets(conceptCode));
  }

  private async measured(name: string, work: () => Promise<unknown>) {
    const { platformUtil } = this.root;
    void handle(platformUtil.startTrace(name));
    try {
      await work();
    } finally {
      void handle(platformUtil.stopTrace(name));
    }
  }
}
