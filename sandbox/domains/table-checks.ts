import moment, { type Moment } from "moment-timezone";
import type { PaymentGroup } from "vornix/api/types/order-types";
import { bodyOf, type Call } from "../frame/call";
import { apiFailure } from "../frame/http";
import type { Routes } from "../frame/router";
import { type Check, findCheck, restaurantOfCheck } from "../world/checks";
import type { Order } from "../world/orders";
import { configured, coupons, dishOf } from "../world/pricing";
import { findRestaurant, localTime } from "../world/restaurants";
import type { PaymentEntry } from "./charge";
import { refusalOf, takePayments } from "./check-payments";

const value = (cents: number) => ({ value: cents / 100 });

/** Returns a date in the format of the restaurant's till. */
const calendar = (time: Moment) => ({
  "@class": "com.korvel.till.XMLGregorianCalendarImpl",
  eonAndYear: time.year(),
  month: time.month() + 1,
  day: time.date(),
  hour: time.hour(),
  minute: time.minute(),
  second: time.second(),
});

const paidOn = ({ payments }: Check) =>
  payments.reduce((sum, { amount }) => sum + Math.round((amount ?? 0) * 100), 0);

export function sumsOf(check: Check) {
  const subtotal = check.lines.reduce(
    (sum, { price, quantity, options = [] }) =>
      sum + quantity * options.reduce((total, option) => total + option.price, price),
    0,
  );
  const discount = check.coupon ? (coupons[check.coupon]?.discount(subtotal) ?? 0) : 0;
  const tax = Math.round((subtotal - discount) * 0.07);
  const total = subtotal - discount + tax;
  return { subtotal, discount, tax, total, balance: Math.max(0, total - paidOn(check)) };
}

const linesOf = ({ lines }: Check) =>
  lines.map(({ name, price, quantity, options = [] }) => ({
    menuItemName: name,
    unitPrice: value(price),
    quantity,
    voidItem: false,
    adjustments: null,
    modifiers: {
      orderLineItem: options.map((option) => ({
        menuItemName: option.name,
        unitPrice: value(option.price),
        quantity,
      })),
    },
  }));

/** Returns the card of a payment, or null for cash. */
const accountOf = ({ paymentMethod, giftCardNumber, ...card }: PaymentGroup) => {
  if (paymentMethod === "cash") return null;
  if (giftCardNumber) {
    return { giftCard: { cardName: "Gift Card", cardNumber: giftCardNumber.slice(-4) } };
  }
  const token = { value: card.paymentCardToken ?? "************1111" };
  return { creditCard: { cardName: card.creditCardType, token } };
};

const classificationOf = ({ paymentMethod, giftCardNumber, walletType }: PaymentGroup) =>
  paymentMethod === "cash"
    ? "CASH"
    : (walletType?.toUpperCase() ?? (giftCardNumber ? "GIFT" : "CREDIT"));

const paymentItems = ({ payments }: Check) => ({
  paymentItem: payments.map((payment) => ({
    paymentClassification: classificationOf(payment),
    amount: { value: payment.amount ?? 0 },
    tipAmount: { value: payment.tipAmount ?? 0 },
    paymentAccount: accountOf(payment),
  })),
});

/** Returns the fields that checks and receipts share. */
export function billOf(call: Call, check: Check) {
  const restaurant = restaurantOfCheck(call.session.brand, check);
  const opened = restaurant ? localTime(restaurant, check.openedAt) : moment(check.openedAt);
  const { subtotal, tax, total } = sumsOf(check);
  return {
    opened,
    bill: {
      checkNumber: check.number,
      managingPartnerName: "Morgan Reyes",
      employee: { name: { nickName: "Jamie" } },
      orderItems: { orderItem: [{ orderLineItems: { orderLineItem: linesOf(check) } }] },
      paymentItems: paymentItems(check),
      packagingItems: { packagingItem: [{ name: "Breadsticks", quantity: 4 }] },
      subTotal: value(subtotal),
      taxAmount: value(tax),
      amount: value(total),
    },
  };
}

function checkRecord(call: Call, check: Check) {
  const { opened, bill } = billOf(call, check);
  const { discount, tax, balance } = sumsOf(check);
  return {
    paymentCode: check.code,
    restNumber: check.restaurant,
    checkNumber: check.number,
    tableNumber: check.table,
    transactionId: `mp-${check.number}`,
    couponCode: check.coupon,
    couponDiscount: discount / 100,
    stackedCoupons: false,
    isCheckLockedForFraudSuspicion: false,
    mobilePayEnable: { tableMobilePayEnable: true },
    isAppMobilePayEnabled: true,
    isWebMobilePayEnabled: true,
    customMaxGratuityValue: 200,
    paymentFlagInfo: { mpayApplePay: true, mpayGooglePay: true },
    paymentErrors: [],
    order: {
      ...bill,
      createDate: calendar(opened),
      orderIDs: { orderID: [{ id: `V${check.number}` }, { id: `K${check.number}` }] },
      // Tips are based on the open balance. Leave out the tax, because the app adds it.
      tippableAmount: value(balance - tax),
      balance: value(balance),
    },
  };
}

const notFound = () => apiFailure(404, "MP414", "Invalid payment code.");

const withCheck =
  (handler: (call: Call, check: Check) => unknown) =>
  (call: Call): unknown => {
    const { paymentCode = call.query.paymentCode } = bodyOf<{ paymentCode: string }>(call);
    const refusal = refusalOf(paymentCode ?? "");
    if (refusal) return apiFailure(400, refusal, "The sandbox refuses this code.");
    const check = findCheck(call.world, call.session.brand, paymentCode ?? "");
    if (!check) return notFound();
    if (check.closed) return apiFailure(400, "PS421", "The check has already been closed.");
    return handler(call, check);
  };

interface CheckPayment {
  paymentCollection: PaymentEntry[];
  emailId?: string;
}

const sendReceipt = ({ world }: Call, check: Check, to: string) =>
  world.mails.push({ to, subject: `Receipt of check ${check.number}` });

export const tableCheckRoutes: Routes = {
  "GET MOBILE_PAY_APP_INIT": ({ world }) => ({
    response: {
      paymentCorrelationId: `MP${world.nextId()}`,
      savedGiftCardMaxLimit: 5,
      dfpJSURL: "/fingerprint.js",
    },
  }),
  "GET MOBILE_PAY_CHECK_API": withCheck((call, check) =>
    sumsOf(check).balance
      ? { response: checkRecord(call, check) }
      : apiFailure(400, "PS419", "Check has been paid."),
  ),
  "PUT MOBILE_PAY_APPLY_COUPON_API": withCheck((call, check) => {
    const code = (bodyOf<{ couponCode: string }>(call).couponCode ?? "").toUpperCase();
    if (!Object.hasOwn(coupons, code) || code === "FREEDELIVERY") {
      return apiFailure(400, "ERROR_INVALID_COUPON", "Invalid coupon code");
    }
    check.coupon = code;
    return { response: checkRecord(call, check) };
  }),
  "PUT MOBILE_PAY_REMOVE_COUPON_API": withCheck((call, check) => {
    check.coupon = undefined;
    return { response: checkRecord(call, check) };
  }),

  "POST MOBILE_PAY_PAYMENT_API": withCheck((call, check) => {
    const { balance } = sumsOf(check);
    if (!balance) return apiFailure(400, "ERROR_CHECK_CLOSED", "Check has been paid.");
    const { paymentCollection = [], emailId } = bodyOf<CheckPayment>(call);
    const paymentErrors = takePayments(call.world, check, paymentCollection, balance);
    if (!paymentErrors) {
      return apiFailure(400, "ERROR_CHECK_OVER_PAID", "The payment is larger than the check.");
    }
    if (isPaid(check) && emailId) sendReceipt(call, check, emailId);
    return { response: { ...checkRecord(call, check), paymentErrors } };
  }),
  "POST MOBILE_PAY_SEND_EMAIL_CONFIRMATION": withCheck((call, check) => {
    const { email = "" } = bodyOf<{ email: string }>(call);
    sendReceipt(call, check, email);
    return { statusCode: 200, statusMessage: "Success" };
  }),
};

/** Returns the check of an order that is paid at the restaurant. */
export function openCheckOf(call: Call, order: Order): Check | undefined {
  const restaurant = findRestaurant(order.brand, order.restaurant);
  const isUnpaid = order.placed?.payments.some(
    ({ paymentMethod }) => paymentMethod === "inStorePayment",
  );
  if (!order.placed || !restaurant || !isUnpaid) return;
  const code = `order${order.id}${order.placed.token}`.padEnd(40, "0");
  const key = `${order.brand} ${code}`;
  const known = call.world.checks.get(key);
  if (known) return known;
  const check: Check = {
    code,
    number: call.world.nextId(),
    restaurant: restaurant.number,
    table: 0,
    openedAt: order.placed.at,
    coupon: order.coupon,
    payments: [],
    lines: order.lines.flatMap((line) => {
      const dish = dishOf(order, line.productId);
      if (!dish) return [];
      return [{ name: dish.name, price: configured(dish, line).cents, quantity: line.quantity }];
    }),
  };
  call.world.checks.set(key, check);
  return check;
}

export const isPaid = (check: Check) => sumsOf(check).balance === 0;
