import { page, type Routes } from "./route";

export const routes: Routes = {
  "/help": page("ContactUs", async () => (await import("vornix/features/help/web/help")).Help, {
    title: "Help",
    loadWaiting: async () => (await import("vornix/features/help/web/help")).HelpInWaiting,
  }),
  "/help/faqs": page(
    "ContactUs",
    async () => (await import("vornix/features/help/web/faqs")).Faqs,
    {
      title: "FAQs",
      loadWaiting: async () => (await import("vornix/features/help/web/page-heads")).FaqsInWaiting,
    },
  ),
  "/help/contact-us": page(
    "ContactUs",
    async () => (await import("vornix/features/help/web/contact-us-page")).ContactUs,
    {
      title: "Contact Us",
      loadWaiting: async () =>
        (await import("vornix/features/help/web/page-heads")).ContactUsInWaiting,
    },
  ),
  "/help/contact-us/confirmation": page(
    "ContactUs",
    async () => (await import("vornix/features/help/web/confirmation")).Confirmation,
    { title: "Thank You" },
  ),
  // Where the phone app leads guests who want to write
  "/contact-us": { to: () => "/help/contact-us" },

  "/receipt": page(
    "ReceiptPortal",
    async () => (await import("vornix/features/receipt/web/receipt-portal-page")).ReceiptPortal,
    {
      title: "Find Your Receipt",
      loadWaiting: async () =>
        (await import("vornix/features/receipt/web/receipt-head")).ReceiptInWaiting,
    },
  ),
  "/receipt/check": page(
    "ReceiptPortal",
    async () => (await import("vornix/features/receipt/web/receipt-page")).Receipt,
    {
      title: "Your Receipt",
      loadWaiting: async () => (await import("vornix/features/receipt/web/no-receipt")).NoReceipt,
    },
  ),
};
