import { page, type Routes } from "./route";

export const routes: Routes = {
  "/help": page("ContactUs", async () => (await import("vornix/features/help/web/help")).Help, {
    title: "Help",
    loadShell: async () => (await import("vornix/features/help/web/help")).HelpShell,
  }),
  "/help/faqs": page(
    "ContactUs",
    async () => (await import("vornix/features/help/web/faqs")).Faqs,
    {
      title: "FAQs",
      loadShell: async () => (await import("vornix/features/help/web/page-heads")).FaqsShell,
    },
  ),
  "/help/contact-us": page(
    "ContactUs",
    async () => (await import("vornix/features/help/web/contact-us-page")).ContactUs,
    {
      title: "Contact Us",
      loadShell: async () => (await import("vornix/features/help/web/page-heads")).ContactUsShell,
    },
  ),
  "/help/contact-us/confirmation": page(
    "ContactUs",
    async () => (await import("vornix/features/help/web/confirmation")).Confirmation,
    { title: "Thank You" },
  ),
  // The phone app links to this path.
  "/contact-us": { to: () => "/help/contact-us" },

  "/receipt": page(
    "ReceiptPortal",
    async () => (await import("vornix/features/receipt/web/receipt-portal-page")).ReceiptPortal,
    {
      title: "Find Your Receipt",
      loadShell: async () =>
        (await import("vornix/features/receipt/web/receipt-head")).ReceiptShell,
    },
  ),
  "/receipt/check": page(
    "ReceiptPortal",
    async () => (await import("vornix/features/receipt/web/receipt-page")).Receipt,
    {
      title: "Your Receipt",
      loadShell: async () => (await import("vornix/features/receipt/web/no-receipt")).NoReceipt,
    },
  ),
};
