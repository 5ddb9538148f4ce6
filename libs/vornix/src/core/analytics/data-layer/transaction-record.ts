/*
 * Turns a placed order into the transaction record: its lines, totals, payments, pickup and
 * delivery. The lines are converted first, because the record's reorder flag is derived from them.
 * Most missing values stay undefined, since a placed order is reported as it was received.
 */
import moment from "moment";
import type { LastOrder } from "vornix/api/services/confirmation-service";
import type { CommerceItem, PaymentGroup } from "vornix/api/types/order-types";
import { type CategoriesOf, itemCategory, totalBreadCount } from "./order-items";
import { orderTypeText } from "./order-type-text";

type PlacedOrder = NonNullable<LastOrder["order"]>;

/** Returns a placed order's record for analytics. */
export function transactionRecord(
  order: PlacedOrder,
  estimatedTime: unknown,
  categoriesOf: CategoriesOf,
) {
  const { commerceItems = [], priceInfo, shippingGroup } = order;
  // The order has one currency, which is passed on to its lines and payments.
  const currency = priceInfo?.currencyCode;
  const item = commerceItems.map((line) => placedItem(line, currency, categoriesOf));
  // The named totals follow the spread of priceInfo, so they win over fields of the same name. The
  // time "05:30 PM" is parsed by its pattern and becomes "17:30:00", while an empty or missing
  // time skips the parsing and stays as it is.
  return {
    item,
    total: {
      ...priceInfo,
      priceTotal: priceInfo?.total,
      taxTotal: priceInfo?.tax,
      currency,
      basePrice: priceInfo?.amount,
      deliveryFee: priceInfo?.fixedFee,
      serviceFee: priceInfo?.variableFee,
      tipAmount: order.paymentDetails?.[0]?.tipAmount,
    },
    transactionStatus: order.state,
    attributes: {
      orderSubType: "new",
      orderType: orderTypeText(order.orderType),
      pickupTime: order.pickupTime && moment(order.pickupTime, "hh:mm A").format("HH:mm:ss"),
      pickupDate: order.pickupDate,
      pickupType: shippingGroup?.pickupMethod,
    },
    payment: order.paymentGroup?.map((payment) => placedPayment(payment, currency)) ?? [],
    transactionId: order.orderNumber,
    kvId: order.orderId,
    profile: { address: { country: null, postalCode: null, stateProvince: null, type: null } },
    coupon: { code: order.couponCode || "", discount: order.couponDiscount || "" },
    totalBreadCount: String(totalBreadCount(commerceItems)),
    reorder: item.some(({ productInfo }) => productInfo.reorder),
    delivery: {
      estimatedTime,
      quoteId: shippingGroup?.quote?.quoteId,
      deliveryDate: moment().format("MM/DD/YYYY"),
      address: {
        address1: shippingGroup?.address1,
        address2: shippingGroup?.address2,
        city: shippingGroup?.city,
        state: shippingGroup?.stateName,
        zip: shippingGroup?.postalCode,
      },
      dropoff: shippingGroup?.deliveryDropOffOption,
    },
  };
}

/**
 * The breadCount is that of one serving, not multiplied by the quantity. The record's total does
 * multiply: 2 servings with 1 breadstick and an option with 2 report 1 here and "6" there.
 */
function placedItem(line: CommerceItem, currency: string | undefined, categoriesOf: CategoriesOf) {
  return {
    quantity: line.quantity,
    breadCount: line.breadCount,
    category: itemCategory("TO GO", categoriesOf(line.productId)),
    price: { basePrice: line.priceInfo?.amount, currency },
    productInfo: {
      productID: line.productId,
      sku: line.catalogRefId,
      productName: line.displayName,
      specialInstructions: line.itemInstructions || false,
      reorder: line.fromPage === "reorder",
    },
  };
}

/**
 * A wallet payment is reported by the wallet's own type, such as "ApplePay", because its payment
 * method is the same text for different wallets.
 */
function placedPayment(payment: PaymentGroup, paymentCurrency: string | undefined) {
  const isWallet = payment.paymentMethod === "digitalWalletPayPaymentGroup";
  return {
    paymentCardType: payment.creditCardType,
    paymentMethod: isWallet ? payment.walletType : payment.paymentMethod,
    paymentCurrency,
    paymentAmount: payment.amount,
  };
}
