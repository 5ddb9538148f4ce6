import { computed } from "mobx";
import { PlatformType } from "vornix/foundation/platform-type";
import { enteredCardPayment, savedCardPayment } from "./payloads/card-payments";
import { giftCardPayments } from "./payloads/gift-card-payments";
import {
  applePayPayment,
  googlePayPayment,
  payPalCheckPayment,
  payPalPayment,
} from "./payloads/wallet-payments";
import { PaymentChoice } from "./payment-choice";
import { applePayRequest } from "./wallets/apple-pay-request";
import { googlePayMethods, googlePayRequest } from "./wallets/google-pay-request";
import {
  applePayMerchantId,
  googlePayGatewayMerchantId,
  googlePayMerchantId,
} from "./wallets/merchant-ids";
import { payPalRequest } from "./wallets/pay-pal-request";
import { summaryLines } from "./wallets/summary-lines";

/** Builds the payment requests for the wallets, and the payments for the services. */
export class PaymentRequests extends PaymentChoice {
  // Requests to the wallets

  @computed private get summary() {
    return summaryLines({
      subtotal: this.subTotalWithoutItemDiscount,
      couponDiscount: this.couponModel.couponDiscount,
      shipping: this.orderPriceInfo?.shipping,
      tax: this.orderPriceInfo?.tax,
      gratuity: this.gratuity,
      giftCards: this.appliedGiftCards,
    });
  }

  get applePayPaymentRequest() {
    const wanted = {
      phone: this.requestPhoneNumberFromAppleOrGooglePay,
      shipping: this.requestShippingFieldsFromAppleOrGooglePay,
      isApp: this.rootStore.platformUtil.PLATFORM_TYPE === PlatformType.APP,
    };
    return applePayRequest(this.appAttributes, wanted, this.summary, this.toPay);
  }

  get googlePayPaymentRequest() {
    const isPartlyPaid = this.isAnyGiftCardSelected || this.amountPaid > 0;
    return googlePayRequest(
      this.appAttributes,
      this.requestPhoneNumberFromAppleOrGooglePay,
      this.summary,
      { toPay: this.toPay, isPartlyPaid },
    );
  }

  /** For checking whether Google Pay is available. */
  get googlePayIsReadyToPayRequest() {
    return {
      ...googlePayMethods(this.appAttributes, this.requestPhoneNumberFromAppleOrGooglePay),
      existingPaymentMethodRequired: true,
    };
  }

  get payPalPaymentRequest() {
    return payPalRequest(this.appAttributes, this.summary);
  }

  get applePayPaymentMerchantId() {
    return applePayMerchantId(this.appAttributes);
  }
  get googlePayPaymentMerchantId() {
    return googlePayMerchantId(this.appAttributes);
  }
  get googlePayGatewayMerchantId() {
    return googlePayGatewayMerchantId(this.appAttributes);
  }

  // Payments for the services

  get gcPaymentPayload() {
    return giftCardPayments(this.appliedGiftCards);
  }

  get payAtRestaurantPayload() {
    const { authAmount: amount, tipAmount } = this.remainingAuthAndTipAmounts;
    return { inStorePayment: { amount, tipAmount } };
  }

  get applePayPaymentPayload() {
    return applePayPayment(this.applePayAuthorization, this.remainingAuthAndTipAmounts);
  }
  get googlePayPaymentPayload() {
    return googlePayPayment(this.googlePayAuthorization, this.remainingAuthAndTipAmounts);
  }
  get payPalPaymentPayload() {
    return payPalPayment(this.payPalData, this.remainingAuthAndTipAmounts);
  }
  get payPalPaymentPayloadMP() {
    return payPalCheckPayment(this.payPalData, this.remainingAuthAndTipAmounts);
  }

  private get acceptClientType() {
    return this.isMobilePayFlowActive ? "mobile-mobilePay" : this.rootStore.acceptClientType;
  }

  /**
   * Contains the security code, which must be removed before the payment is sent: see
   * `CardPayment`.
   */
  get savedCCPaymentPayload() {
    const selected = this.selectedCreditCard;
    if (!selected) return null;
    return savedCardPayment(
      selected.card,
      selected.paymentCVV,
      this.remainingAuthAndTipAmounts,
      this.userProfile,
      this.acceptClientType,
    );
  }

  /** The payment by the entered card. Contains the security code, too. */
  get formCCPaymentPayload() {
    return enteredCardPayment(
      this.creditCardInfo,
      this.remainingAuthAndTipAmounts,
      this.acceptClientType,
    );
  }
}
