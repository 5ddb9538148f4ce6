import { type Routes, toCome } from "./route";

export const routes: Routes = {
  "/help": toCome("ContactUs"),
  "/help/faqs": toCome("ContactUs"),
  "/help/contact-us": toCome("ContactUs"),
  "/help/contact-us/confirmation": toCome("ContactUs"),
  "/receipt": toCome("ReceiptPortal"),
  "/receipt/check": toCome("ReceiptPortal"),
};
