import { expect } from "vitest";
import { bearer, type Row, text, token } from "./rows";

const rsaKey = { tokenId: "k1", apiKey: "a1", correlationId: "c1" };
const orderSession = { correlationID: "c1", customerID: "u1", sessionToken: "s1" };
const paymentCode = "1234-5678";
const coupon = { paymentCode, couponCode: "SAVE5" };
const notice = {
  action: "In",
  channel: "MOBILE_APP",
  corporationID: "7",
  locationNumber: "1001",
  concept: "PQ",
  orderIDs: ["o1001"],
  userLocation: { latitude: 44.9, longitude: -123 },
  ipAddress: "10.0.0.1",
  deviceId: "d1",
  user: "Ann Lee",
};

export const paymentRequests: Row[] = [
  [
    "PAYMENT_METHODS",
    (api) => api.Payment.getPaymentMethods(token),
    "GET /api/profile/paymentMethods",
    { headers: bearer },
  ],
  [
    "ADD_CREDIT_CARD",
    (api) => api.Payment.saveCreditCard(token, { paymentCardToken: "t1" }),
    "POST /api/profile/creditCard/add",
    { headers: bearer, body: { paymentCardToken: "t1" } },
  ],
  [
    "GET_CREDIT_CARDS",
    (api) => api.Payment.getCreditCards(token),
    "GET /api/profile/creditCards",
    { headers: bearer },
  ],
  [
    "DELETE_CREDIT_CARD",
    (api) => api.Payment.deleteCreditCard(token, { paymentCardToken: "t1" }),
    "PUT /api/profile/creditCard/delete",
    { headers: bearer, body: { paymentCardToken: "t1" } },
  ],
  [
    "CHECK_GC_BALANCE",
    (api) => api.Payment.getGiftCardBalance({ giftCardNumber: "6006" }),
    "POST /api/profile/giftCard/balance",
    { body: { giftCardNumber: "6006" } },
  ],
  [
    "SAVE_GIFT_CARD",
    (api) => api.Payment.saveGiftCard(token, { giftCardNumber: "6006" }),
    "POST /api/profile/giftCard/add",
    { headers: bearer, body: { giftCardNumber: "6006" } },
  ],
  [
    "GET_GIFT_CARDS",
    (api) => api.Payment.getGiftCards(token),
    "GET /api/profile/giftCards",
    { headers: bearer },
  ],
  [
    "DELETE_GIFT_CARD",
    (api) => api.Payment.deleteGiftCard(token, { giftCardInfoId: "g1" }),
    "PUT /api/profile/giftCard/delete",
    { headers: bearer, body: { giftCardInfoId: "g1" } },
  ],
  [
    "RSA_TOKEN",
    (api) =>
      api.Payment.getRSAToken(
        { retryCount: 1, transactionType: "TOGO", trackingId: "o1001" },
        { sensorData: "sensed" },
      ),
    "POST /api/payment/rsaToken",
    {
      headers: { "x-acf-sensor-data": "sensed" },
      body: { transactionType: "TOGO", trackingId: "o1001" },
    },
  ],
  [
    "CORS_URL_RSA",
    (api) => api.Payment.corsRequest(rsaKey, { account: { type: "CREDIT" } }),
    "POST /ucom/v1/account-tokens?locale=en_CA&noTag=true",
    {
      headers: {
        authorization: "Bearer k1",
        "api-key": "a1",
        timestamp: expect.stringMatching(/^\d{13}$/),
        "client-request-id": "c1",
      },
      body: { account: { type: "CREDIT" } },
    },
  ],
  [
    "VALIDATE_TOKEN",
    (api) => api.Payment.validateToken({ paymentNonce: "n1" }),
    "POST /api/payment/validateToken",
    { body: { paymentNonce: "n1" } },
  ],
  [
    "TOKENIZATION_FAILURE",
    (api) => api.Payment.logCCTokenizationFailure({ errorCode: "TFAULT" }),
    "POST /api/payment/creditCard/tokenizationFailure",
    { body: { errorCode: "TFAULT" } },
  ],
  [
    "SESSION_TOKEN",
    (api) => api.Payment.getOrdersSessionToken(),
    "POST /web-api/paymentservice/sessiontoken",
    { body: { agentID: "native", correlationID: "" } },
  ],
  [
    "CORS_URL",
    (api) => api.Payment.getPaymentToken(orderSession, { paymentTokenType: "LONGTERM" }),
    "POST /mAccountsWeb/AccountService/v1/tokens?locale=en_CA&noTag=true",
    {
      headers: {
        "x-app-userid": "u1",
        "x-merchant-id": "PENUSA",
        "x-message-sending-partnerid": "KORVEL_MOBILE",
        "x-request-id": "c1",
        "x-user-sessiontoken": "s1",
      },
      body: { paymentTokenType: "LONGTERM" },
    },
  ],
  [
    "GET_APPLE_PAY_TOKEN",
    (api) => api.Payment.getApplePaySessionToken(token, "o1001", "TOGO", "localhost"),
    "POST /api/payment/getApplePayToken",
    {
      headers: bearer,
      body: { trackingId: "o1001", transactionType: "TOGO", initiativeContext: "localhost" },
    },
  ],
  [
    "TOKENIZE_PAYPAL",
    (api) => api.Payment.tokenizePayPal("p1", "n1", "d1"),
    "POST /web-api/paymentservice/getPaypalAuthToken",
    {
      body: {
        payerId: "p1",
        payLoadNonce: "n1",
        deviceData: "d1",
        transactionType: "PAYPAL_TOGO",
        channel: "desktop",
      },
    },
  ],
  [
    "GET_CITY_STATE_BY_ZIPCODE",
    (api) => api.Common.getCityStateFromZip({ zipCode: "97301", country: "US" }),
    "POST /api/payment/getCityState",
    { body: { zipCode: "97301", country: "US" } },
  ],
  [
    "MOBILE_PAY_APP_INIT",
    (api) => api.Check.getMobilePayAppInitData(),
    "GET /api/mobilePay/appInit",
  ],
  [
    "MOBILE_PAY_CHECK_API",
    (api) => api.Check.getCheckDetails(token, { paymentCode }),
    "GET /api/mobilePay/orders?paymentCode=1234-5678",
    { headers: bearer },
  ],
  [
    "MOBILE_PAY_APPLY_COUPON_API",
    (api) => api.Check.applyCoupon(paymentCode, "SAVE5", token),
    "PUT /api/mobilePay/applyCoupon?conceptCode=PQ",
    { headers: bearer, body: coupon },
  ],
  [
    "MOBILE_PAY_REMOVE_COUPON_API",
    (api) => api.Check.removeCoupon(paymentCode, token, "SAVE5"),
    "PUT /api/mobilePay/removeCoupon?conceptCode=PQ",
    { headers: bearer, body: coupon },
  ],
  [
    "MOBILE_PAY_PAYMENT_API",
    (api) => api.Check.payCheck({ paymentCode }),
    "POST /api/mobilePay/payment",
    { body: { paymentCode } },
  ],
  [
    "MOBILE_PAY_SEND_EMAIL_CONFIRMATION",
    (api) => api.Check.sendEmailConfirmation("ann@example.com", paymentCode),
    "POST /api/mobilePay/receipts",
    { body: { email: "ann@example.com", paymentCode } },
  ],
  [
    "RECEIPT_PORTAL_RECEIPT_API",
    (api) => api.Check.getReceiptDetails(null, { last4: "4242" }),
    "PUT /api/getReceipt",
    { body: { last4: "4242" } },
  ],
  [
    "CURBSIDE_CHECK_SUMMARY_API",
    (api) => api.Curbside.getCheckSummary("123456789012"),
    "GET /api/curbside/checksummary?tkn=123456789012",
    { headers: { timestamp: text, sourcesystem: "KV", trackingid: text } },
  ],
  [
    "CURBSIDE_CHECK_SUMMARY_APIv2",
    (api) => api.Curbside.getCheckSummary("1234567890123"),
    "GET /api/curbside/v2/checksummary?tkn=1234567890123",
    { headers: { timestamp: text, sourcesystem: "KV", trackingid: text } },
  ],
  [
    "CURBSIDE_CHECK_IN_API",
    (api) => api.Curbside.checkIn({ parkingSpot: "4" }, "MOBILE_APP"),
    "PUT /api/curbside/checkin",
    {
      body: {
        header: {
          transactionTrackingID: text,
          timeStamp: text,
          sourceSystem: "KV",
          channel: "MOBILE_APP",
        },
        parkingSpot: "4",
      },
    },
  ],
  [
    "GUEST_AT_RESTAURANT_VICINITY",
    (api) => api.Curbside.notifyGuestAtRestaurantVicinity(notice),
    "PUT /api/orders/guestvicinity",
    {
      headers: { corporationid: "7", locationnumber: "1001", concept: "PQ" },
      body: {
        header: {
          transactionTrackingID: text,
          timeStamp: text,
          IPAddress: "10.0.0.1",
          source: { system: "KV", device: { Uuid: "d1" }, user: "Ann Lee" },
          channel: "MOBILE_APP",
        },
        corporationID: "7",
        locationNumber: "1001",
        orderIDs: ["o1001"],
        action: "In",
        geographicCoordinate: { latitude: 44.9, longitude: -123 },
      },
    },
  ],
];
