import type { CommerceOrder, PaymentDetail } from "../types/order-types";
import { paymentDetails } from "./payment-details";
import { type Envelope, type Manner, Service, type Token, unchanged } from "./service";

export interface LastOrder {
  order?: CommerceOrder & { paymentDetails?: PaymentDetail[] };
  asapSelected?: boolean;
}

export class ConfirmationService extends Service {
  /** Resolves with null if the response has no `response` field. */
  getLastOrder(orderId: string, token?: Token, manner?: Manner) {
    return this.call("GET CART_ORDER_DETAILS", {
      ...manner,
      query: { orderId },
      token,
      read: ({ response }: Envelope<LastOrder | undefined>) => {
        if (!response) return null;
        const instruction = response.order?.specialInstruction;
        if (instruction?.instructionText === "null") instruction.instructionText = null;
        return this.processPaymentOptionDetails(response);
      },
    });
  }

  processPaymentOptionDetails(response: LastOrder) {
    const { order } = response;
    if (order) order.paymentDetails = paymentDetails(order.paymentGroup);
    return response;
  }

  setJoinEClub(email: string, signUpSource?: string, secondarySubscriptions: string[] = []) {
    return this.call<{ guestAlreadySubscribed?: boolean }>("POST JOIN_ECLUB", {
      body: {
        signUpSource,
        subscriptionStatus: "P",
        secondarySubscriptions,
        userInfo: { email },
      },
    });
  }

  /** Never rejects: after a failure, `success` is false. */
  createAccount(profile: object) {
    return this.call("POST UPDATE_PROFILE_INFO", {
      body: { ...profile },
      read: (body: { successResponse?: unknown }) => ({
        success: true,
        data: body.successResponse,
      }),
      failure: unchanged,
    }).catch((failure) => ({
      success: false,
      data: (failure as { response?: { data?: unknown } }).response?.data,
    }));
  }
}
