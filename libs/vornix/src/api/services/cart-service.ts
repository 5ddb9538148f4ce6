import { formatAMPM, formatDate } from "vornix/foundation/dates";
import { ErrorResponse } from "../errors/error-responses";
import { InitiateCheckoutUIError } from "../errors/ui-error";
import type {
  CartItemInput,
  CheckoutRequest,
  GiftCardOrderPayment,
  GiftCardOrderRequest,
} from "../types/cart-types";
import type { CartResponse, CommerceOrder } from "../types/order-types";
import { getFaultCodes, parseErrors } from "./cart/commerce-errors";
import { type FraudFields, giftCardOrderBody, transactionalDetail } from "./cart/gift-card-order";
import { anyBody, content, type Envelope, Service, type Token, unchanged } from "./service";

/** The order in progress, and its submission. */
export class CartService extends Service {
  addItem(token: Token, item: CartItemInput) {
    const body = itemBody(item);
    return this.call("POST CART", {
      locale: true,
      token,
      body,
      read: content<CartResponse>,
      notIdempotent: true,
    });
  }

  updateItem(token: Token, item: CartItemInput) {
    const body = itemBody(item);
    return this.call("PUT CART", { locale: true, token, body, read: content<CartResponse> });
  }

  deleteItem(token: Token, line: { orderId?: string | null; commerceId: string }) {
    return this.call("DELETE CART", {
      locale: true,
      query: line,
      token,
      read: content<CartResponse>,
    });
  }

  clearCart(token: Token, order: { orderId?: string | null; orderType?: number }) {
    return this.call<{ orderId: string }>("PUT CLEAR_CART", { token, body: order });
  }

  getCartDetails({ orderId }: { orderId?: string | null }, token?: Token) {
    return this.call("GET CART_ORDER_DETAILS", {
      query: { orderId },
      token,
      read: content<OrderResponse>,
    });
  }

  applyCouponCode(orderId: string, couponCode: string, token?: Token) {
    return this.call("PUT APPLY_COUPON", {
      locale: true,
      token,
      body: { orderId, couponCode },
      read: content<OrderResponse>,
    });
  }

  removeCouponCode(orderId: string, couponCode: string, token?: Token) {
    return this.call("PUT REMOVE_COUPON", {
      locale: true,
      token,
      body: { orderId, couponCode },
      read: content<OrderResponse>,
    });
  }

  applyBagFee(order: { orderId: string }, token?: Token) {
    return this.call<Envelope<OrderResponse>>("POST APPLY_BAG_FEE", {
      locale: true,
      token,
      body: order,
    });
  }

  removeBagFee(orderId: string, token?: Token) {
    return this.call<Envelope<OrderResponse>>("DELETE REMOVE_BAG_FEE", {
      locale: true,
      query: { orderId },
      token,
    });
  }

  updateDeliveryCookie(orderId: string, token?: Token) {
    return this.call("PUT UPDATE_DELIVERY_COOKIE", {
      locale: true,
      query: { orderId },
      token,
      read: anyBody<unknown>,
    });
  }

  setCateringDeliveryPartySize(order?: { partySize: number; orderId?: string | null }) {
    return this.call("PUT SET_DELIVERY_PARTY_SIZE", {
      body: order ? { ...order, locale: this.client.locale } : {},
      read: (_: unknown, response) => response,
      failure: unchanged,
    });
  }

  initiateCheckout({ jwtToken, shouldOverrideErrorCodes, ...request }: CheckoutRequest) {
    return this.call("PUT INITIATE_CHECKOUT", {
      locale: true,
      token: jwtToken,
      body: checkoutBody(request),
      read: () => undefined,
      failure: (failure) => new InitiateCheckoutUIError(failure, shouldOverrideErrorCodes),
    });
  }

  /** Goes without `notIdempotent`, because `sendOrder` looks up unclear results itself. */
  submitOrder(order: object, token?: Token) {
    return this.call("POST SUBMIT_ORDER", {
      locale: true,
      token,
      body: order,
      read: content<PlacedOrder>,
    });
  }

  /** Goes without `notIdempotent`, like `submitOrder`. */
  submitDineInOrder(order: object, token?: Token) {
    return this.call("POST SUBMIT_ORDER", {
      token,
      body: { ...order },
      read: content<PlacedOrder>,
    });
  }

  giftCardSubmitOrder(_orderId: string, request: GiftCardOrderRequest) {
    return this.call("POST GC_SUBMIT_ORDER", {
      notIdempotent: true,
      body: giftCardOrderBody(request, this.client),
      read: ({ successResponse }: { successResponse?: { order: unknown } }) => {
        if (successResponse) return successResponse.order;
        throw new ErrorResponse({
          fault: [{ faultCode: "SubmitOrderFail", faultDescription: "" }],
        });
      },
      failure: unchanged,
    });
  }

  transformPaymentPayload(payment: GiftCardOrderPayment, fraud: FraudFields = {}) {
    return transactionalDetail(payment, fraud, this.client.config.getConceptCode());
  }

  parseErrors = parseErrors;
  getFaultCodes = getFaultCodes;
}

interface OrderResponse {
  order: CommerceOrder;
}

interface PlacedOrder {
  orderId: string;
  checkReferencePOS?: string;
}

/** The number of items is in `quantity`, not in `configQuantity`. */
function itemBody(item: CartItemInput) {
  return {
    ...item,
    skuId: item.skuId?.join(",") ?? "",
    selectedIds: item.selectedIds?.join(",") ?? "",
    configQuantity: 1,
    itemInstructions: item.itemInstructions ?? null,
    guestName: item.guestName ?? null,
  };
}

function checkoutBody({
  orderId,
  requestedPickupDateTime: pickup,
  scheduledSelected,
  asapSelected,
}: CheckoutRequest) {
  return {
    orderId,
    ...(pickup && { pickupDate: formatDate(pickup), pickupTime: formatAMPM(pickup) }),
    scheduledSelected,
    ...(asapSelected !== null && { asapSelected }),
  };
}
