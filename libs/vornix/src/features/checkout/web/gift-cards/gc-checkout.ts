import { action, observable, observableRef, reaction, runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CommerceOrder } from "vornix/api/types/order-types";
import { Base, type Store } from "vornix/core/base";
import type { Root } from "vornix/core/root";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { handle } from "vornix/foundation/handle";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { OnlinePaymentTypes, PaymentFlow } from "vornix/foundation/payment-flow";
import { forgetOtherTip } from "../../choice/tip-settings";
import type { Payment } from "../../payment/payment";
import { OrderGate } from "../../submission/order-gate";
import type { SubmitResult } from "../../submission/submit-result";
import type { GCCheckoutInterface } from "./gc-checkout-interface";
import { submitGiftCards } from "./submit-gift-cards";

declare module "vornix/core/page-stores" {
  interface PageStores {
    gcCheckout: GCCheckout;
  }
}

export type GiftCardSession = Awaited<
  ReturnType<typeof ApiServices.Common.getGiftCardSessionAttributes>
>;

/** The store for buying the gift cards in the order. Only credit and debit cards can pay. */
export class GCCheckout extends Base implements Store, GCCheckoutInterface {
  @observableRef accessor cartOrder: CommerceOrder | null = null;
  @observable accessor formState = {
    /** How many times the validation has failed. */
    submitCount: 0,
    apiFiredCount: 0,
    isSubmitting: false,
    isFailed: false,
  };
  @observableRef accessor appAttributes: AppAttributes | null = null;
  @observableRef accessor gcsessionAttributes: GiftCardSession | null = null;

  private readonly orderGate = new OrderGate();

  constructor(readonly rootStore: Root) {
    super();
  }

  /** The root store creates the payment store before this one. */
  get payment() {
    return this.rootStore.orderPayment as Payment;
  }

  get appMessages() {
    return this.rootStore.appMessages;
  }

  // Life cycle

  setupReactions() {
    this.installReactions([
      reaction(
        () => this.rootStore.common.appAttributes,
        (attributes) => this.takeAppAttributes(attributes),
      ),
    ]);
  }

  async init() {
    this.beginPayment();
    await this.loadSession();
    await this.loadOrder();
  }

  async refresh() {}
  async reset() {
    return null;
  }

  @action private beginPayment() {
    const { payment, rootStore } = this;
    const { CREDIT_CARD, NONE } = OnlinePaymentTypes;
    payment.flow = PaymentFlow.GC_CHECKOUT;
    payment.isGooglePayEnabled = false;
    payment.isApplePayEnabled = false;
    payment.isPayPalEnabled = false;
    payment.isGiftCardPaymentEnabled = false;
    this.takeAppAttributes(rootStore.common.appAttributes);
    payment.activeOtherOptionTab = rootStore.user.isLoggedIn ? NONE : CREDIT_CARD;
  }

  /**
   * Requires the whole billing address, even for a card that isn't saved. For guests who aren't
   * signed in, the card form reduces it to the zip code.
   */
  @action private takeAppAttributes(attributes?: AppAttributes | null) {
    this.appAttributes = attributes ?? null;
    const { creditCardInfo } = this.payment;
    creditCardInfo.fullAVSEnabled = true;
    creditCardInfo.fullAVSEnabledMandate = true;
  }

  private async loadSession() {
    const [failure, session] = await handle(ApiServices.Common.getGiftCardSessionAttributes());
    if (failure) return this.showDeadEnd("Checkout", invalidState);
    if (!session) return;
    runInAction(() => {
      this.gcsessionAttributes = session;
    });
    const isLocked =
      session.orderLockedForFraudSuspicion ||
      session.korvelSessionContext?.orderLockedForFraudSuspicion;
    if (isLocked) this.payment.isCCPaymentDisabled = true;
  }

  private async loadOrder() {
    const { common, user } = this.rootStore;
    const token = await user.getTokenSilentIfLoggedIn();
    const [failure, response] = await handle(
      ApiServices.Cart.getCartDetails({ orderId: common.orderID }, token),
    );
    if (failure) {
      const texts = { title: "Cart", message: invalidState };
      const { title, message } = ApiServices.Common.handleUIErrorAndOverride(failure, texts);
      this.showDeadEnd(title, message);
    } else if (response?.order) this.takeOrder(response.order);
  }

  @action private takeOrder(order: CommerceOrder) {
    const { payment } = this;
    forgetOtherTip(payment.gratuityModel, ORDER_TYPES.GIFT_CARD);
    payment.orderPriceInfo = order.priceInfo;
    payment.tippableAmount = order.tippableAmount;
    payment.subTotalWithoutItemDiscount = Number(order.subTotalWithoutItemDiscount ?? 0);
    this.cartOrder = order;
  }

  // The purchase

  get isValid() {
    return this.payment.isValid;
  }

  /** Returns whether the purchase can be sent. If not, shows an error. */
  @action validateSubmitOrder(): boolean {
    const { appMessages, payment, rootStore } = this;
    if (this.isValid && !payment.lacksChoice) return true;
    this.formState.submitCount += 1;
    rootStore.common.accordionModel.setFormSubmitted();
    payment.handleInvalidModel(appMessages, rootStore.isMobile);
    return false;
  }

  /** Further calls get the first one's result, unless that purchase has failed. */
  submitOrder(paymentAlreadyProcessed?: boolean): Promise<SubmitResult> {
    const { orderGate, rootStore } = this;
    const orderId = this.cartOrder?.orderId ?? "";
    const isPaid = Boolean(paymentAlreadyProcessed);
    return (
      orderGate.resultOf(orderId) ??
      orderGate.pass(orderId, async (open) => {
        const result = await rootStore.cover(submitGiftCards(this, isPaid));
        if (result.status === "ERROR") {
          open();
          this.analyticsFailedSubmitOrderEvent();
        }
        // Redirect only after the callers have received the result.
        else setTimeout(() => void this.redirectToConfirmationPage());
        return result;
      })
    );
  }

  analyticsFailedSubmitOrderEvent() {
    this.rootStore.platformUtil.dispatchEvent("AnalyticsEvent", "Payment", { success: false });
  }

  // Navigation

  /** Shows an error whose only button opens the gift cards page. */
  showDeadEnd(title: string, message: string, okBtnText = "Go Back") {
    const okBtnOnClick = () => this.redirectToGiftCardPage();
    this.appMessages.showError(title, message, null, {
      undismissible: true,
      okBtnText,
      okBtnOnClick,
    });
  }

  redirectToGiftCardPage() {
    const { rootStore, gcsessionAttributes: session } = this;
    rootStore.refreshInProgress = true;
    rootStore.platformUtil.redirectToURL(session?.giftCardURL || "/gift-cards");
  }

  async redirectToConfirmationPage() {
    const { rootStore } = this;
    const { platformUtil } = rootStore;
    rootStore.refreshInProgress = true;
    await ignoreFailure(platformUtil.clearSessionStorage());
    platformUtil.redirectToURL("/purchase/gift-card-order-confirmation");
  }
}

const invalidState = "Invalid State. Please Go Back.";
