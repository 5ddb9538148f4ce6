import { observableRef, reaction, runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { SessionDetails } from "vornix/api/types/user-types";
import { Base, type Store } from "vornix/core/base";
import type { Root } from "vornix/core/root";
import { handle } from "vornix/foundation/handle";
import { PlatformType } from "vornix/foundation/platform-type";
import type { PayNowInterface } from "./pay-now-interface";

declare module "vornix/core/page-stores" {
  interface PageStores {
    payNow: PayNow;
  }
}

/** Redirects from the short link in a message to the payment of its order. */
export class PayNow extends Base implements Store, PayNowInterface {
  @observableRef accessor _sessionDetails: SessionDetails | null | undefined = null;
  @observableRef accessor _appAttributes: AppAttributes | null | undefined = null;

  constructor(readonly rootStore: Root) {
    super();
  }

  get appMessages() {
    return this.rootStore.appMessages;
  }
  get analyticsModel() {
    return this.rootStore.user.analyticsModel;
  }

  setupReactions() {
    const { common, user } = this.rootStore;
    this.installReactions([
      reaction(
        () => [common.appAttributes, user.sessionDetails],
        () => this.follow(),
      ),
    ]);
  }

  async init() {
    this.follow();
  }
  async refresh() {}
  async reset() {}
  async logoutReset() {}

  private follow() {
    const { common, user } = this.rootStore;
    runInAction(() => {
      this._appAttributes = common.appAttributes;
      this._sessionDetails = user.sessionDetails;
    });
  }

  /** Redirects to the payment of the order whose link has this token. */
  async loadCheck(token?: string | null) {
    if (!token) return this.fail("TOKEN ERROR");
    const [, check] = await handle(ApiServices.Curbside.getCheckSummary(token));
    const paymentCode = check?.orderSummary?.tokenID;
    if (!paymentCode) return this.fail(`API ERROR, Token: ${token}`);
    this.rootStore.platformUtil.redirectToURL(
      `/pay?paymentCode=${encodeURIComponent(paymentCode)}`,
    );
    this.report("PayNowPageLoaded", paymentCode);
  }

  private fail(paymentToken: string) {
    const okBtnOnClick = () => this._redirectToHome();
    const options = { undismissible: true, okBtnText: "Ok", okBtnOnClick };
    this.appMessages.showError("Something went wrong", "", null, options);
    this.report("PayNowPageFailed", paymentToken);
  }

  private report(name: string, paymentToken: string) {
    this.rootStore.platformUtil.dispatchEvent("AnalyticsEvent", name, { paymentToken });
  }

  _redirectToHome() {
    const { platformUtil } = this.rootStore;
    if (platformUtil.PLATFORM_TYPE !== PlatformType.APP) platformUtil.redirectToURL("/home");
  }
}
