import { computed, observable, runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import type { PinnedRequests } from "../device/pinned-request";
import { sslPinningVerified } from "../pinning";

/** Watches the connection and the services' certificate. */
export class ServicesGuard {
  @observable private accessor isConnected = true;
  @observable private accessor isAlarmed = false;
  private readonly reports = new LatestRequest();
  private forwarded: Promise<unknown> = Promise.resolve();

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

  /**
   * Repeats a failed certificate check once the connection is back, since the check also fails
   * offline.
   */
  readonly noteConnection = async (isConnected: boolean) => {
    const isNewest = this.reports.start();
    if (isConnected && this.isAlarmed) await this.verify();
    if (!isNewest()) return;
    runInAction(() => {
      this.isConnected = isConnected;
    });
  };

  /** Passes the app's state changes on, in order. Drops "active" if the certificate check fails. */
  readonly noteAppState = (state: string, forward: (state: string) => unknown) => {
    this.forwarded = this.forwarded.then(async () => {
      if (state !== "active" || (await this.verify())) forward(state);
    });
    return this.forwarded;
  };
}
