import { computed, observable, runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import type { PinnedRequests } from "../device/pinned-request";
import { sslPinningVerified } from "../pinning";

/**
 * Watches what the app can't do without: a connection, and services that are who they say they
 * are. The app's root shows another screen while either is missing.
 */
export class ServicesGuard {
  @observable private accessor isConnected = true;
  @observable private accessor isAlarmed = false;
  private readonly reports = new LatestRequest();
  private passedOn: Promise<unknown> = Promise.resolve();

  constructor(private readonly requests: PinnedRequests) {}

  @computed get state(): "offline" | "unsafe" | "fine" {
    if (!this.isConnected) return "offline";
    return this.isAlarmed ? "unsafe" : "fine";
  }

  async verify(): Promise<boolean> {
    const isAlarmed = await sslPinningVerified(
      ApiServices.Config.getDefaultAPIPrefix() ?? "",
      this.requests,
    );
    runInAction(() => {
      this.isAlarmed = isAlarmed;
    });
    return !isAlarmed;
  }

  /** Without a connection nothing can be verified, so an alarm of that time is looked into anew. */
  readonly noteConnection = async (isConnected: boolean) => {
    const isNewest = this.reports.start();
    if (isConnected && this.isAlarmed) await this.verify();
    if (!isNewest()) return;
    runInAction(() => {
      this.isConnected = isConnected;
    });
  };

  /** Hands changes of the app's state on, in order; a return only where the services can be trusted. */
  readonly noteAppState = (state: string, handOn: (state: string) => unknown) => {
    this.passedOn = this.passedOn.then(async () => {
      if (state !== "active" || (await this.verify())) handOn(state);
    });
    return this.passedOn;
  };
}
