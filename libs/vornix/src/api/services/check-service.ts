import { parseAndConvertDates } from "vornix/foundation/dates";
import type { ReceiptResponse, TableCheck } from "../types/check-types";
import { sumOfAmounts } from "./payment-details";
import { content, type Envelope, Service, type Token, unchanged } from "./service";

/** Paying a check at the table, and receipts. */
export class CheckService extends Service {
  getMobilePayAppInitData(token?: Token) {
    return this.call("GET MOBILE_PAY_APP_INIT", {
      locale: true,
      token,
      read: content<Record<string, unknown>>,
    });
  }

  getCheckDetails(token: Token, query: { paymentCode: string }) {
    return this.call("GET MOBILE_PAY_CHECK_API", {
      locale: true,
      query,
      token,
      read: parseAndAdjustCheckResponse,
    });
  }

  applyCoupon(paymentCode: string, couponCode: string, token?: Token) {
    return this.call("PUT MOBILE_PAY_APPLY_COUPON_API", {
      locale: true,
      query: { conceptCode: this.client.config.getConceptCode() },
      token,
      body: { paymentCode, couponCode },
      read: parseAndAdjustCheckResponse,
    });
  }

  /** Unlike in `applyCoupon`, the token comes before the coupon. */
  removeCoupon(paymentCode: string, token: Token, couponCode: string) {
    return this.call("PUT MOBILE_PAY_REMOVE_COUPON_API", {
      locale: true,
      query: { conceptCode: this.client.config.getConceptCode() },
      token,
      body: { paymentCode, couponCode },
      read: parseAndAdjustCheckResponse,
    });
  }

  /** Goes without `notIdempotent`, because `sendPayment` looks up unclear results itself. */
  payCheck(payment: object, token?: Token) {
    return this.call("POST MOBILE_PAY_PAYMENT_API", {
      locale: true,
      token,
      body: payment,
      read: parseAndAdjustCheckResponse,
    });
  }

  sendEmailConfirmation(email: string, paymentCode: string) {
    return this.call("POST MOBILE_PAY_SEND_EMAIL_CONFIRMATION", {
      body: { email, paymentCode },
      read: (body: { statusMessage?: string } | null, response) => {
        if (body?.statusMessage !== "Success") throw response;
      },
      failure: unchanged,
    });
  }

  getReceiptDetails(token: Token, lookup: object) {
    return this.call("PUT RECEIPT_PORTAL_RECEIPT_API", {
      locale: true,
      token,
      body: lookup,
      read: ({ response }: Envelope<ReceiptResponse | null>) => {
        readValues(response);
        return response;
      },
    });
  }

  getCheckSummary(tkn: string) {
    return this.call("GET CURBSIDE_CHECK_SUMMARY_API", {
      query: { tkn },
      read: (body: { orderSummary?: unknown } | null, response) => {
        if (body?.orderSummary !== "true") throw response;
      },
      failure: unchanged,
    });
  }
}

/**
 * Converts the server's calendar records to dates, and adds the tax to the amount that tips are
 * based on.
 */
function parseAndAdjustCheckResponse({ response }: Envelope<TableCheck>) {
  const check = parseAndConvertDates(response);
  readValues(check);
  const tippable = check?.order?.tippableAmount;
  if (tippable) tippable.value = sumOfAmounts(tippable.value, check.order?.taxAmount?.value);
  return check;
}

/** Converts each `value` to a number, but the value of a `token` to a text. */
function readValues(record: unknown, name = "") {
  if (typeof record !== "object" || record === null) return;
  const fields = record as Record<string, unknown>;
  for (const [key, value] of Object.entries(fields)) {
    if (key !== "value" || value === null) readValues(value, key);
    else fields.value = name === "token" ? String(value) : Number(value);
  }
}
