/*
 * Gathers the parts of a receipt in one object, so that a single import reaches them.
 */
import { CheckItems } from "./receipt/check-items";
import { Container } from "./receipt/container";
import { PaymentDetails } from "./receipt/payment-details";
import { AmountDetail, BillingTotal } from "./receipt/totals";

export const KVReceipt = { Container, AmountDetail, BillingTotal, CheckItems, PaymentDetails };
