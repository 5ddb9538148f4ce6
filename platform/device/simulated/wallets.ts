import type { ApplePay, GooglePay, PayPalVault } from "../wallets";
import type { Ask } from "./prompts";

interface Request {
  total?: { amount?: string };
  transactionInfo?: { totalPrice?: string };
  lineItems?: unknown;
}

const address = {
  recipientName: "Ana Ortega",
  streetAddress: "120 Lake Avenue",
  locality: "Orlando",
  region: "FL",
  postalCode: "32801",
  countryCodeAlpha2: "US",
};

/** Simulates the sheets of the three wallets, which `ask` approves or refuses. */
export function simulateWallets(ask: Ask) {
  const isApproved = async (wallet: string, amount?: string) => {
    const choices = ["Cancel", "Approve"];
    const message = amount ? `Pay $${amount}` : "Use this account for your payments";
    return (await ask({ title: wallet, message, choices, isSheet: true })) === "Approve";
  };

  const applePay: ApplePay = {
    canMakePayments: async () => true,
    async performApplePay(request: Request) {
      if (!(await isApproved("Apple Pay", request.total?.amount))) return { status: "cancelled" };
      return {
        status: "success",
        token: {
          paymentData: JSON.stringify({ version: "EC_v1", data: "sandbox" }),
          paymentMethod: { displayName: "Visa 1111", network: "Visa", type: "credit" },
          transactionIdentifier: "sandbox-apple-pay",
        },
      };
    },
    completeApplePay: async () => {},
  };

  const googlePay: GooglePay = {
    setEnvironment: () => {},
    isReadyToPay: async () => true,
    async requestPayment(request: Request) {
      const amount = request.transactionInfo?.totalPrice;
      if (!(await isApproved("Google Pay", amount))) throw new Error("Payment canceled");
      return {
        email: "ana@example.com",
        paymentMethodData: {
          type: "CARD",
          description: "Visa •••• 1111",
          info: { cardNetwork: "VISA", cardDetails: "1111", assuranceDetails: {} },
          tokenizationData: { type: "PAYMENT_GATEWAY", token: '{"token":"sandbox"}' },
        },
      };
    },
  };

  const payPal: PayPalVault = {
    async startCheckout() {
      if (!(await isApproved("PayPal"))) return { status: "cancelled" };
      return {
        nonce: "sandbox-paypal-nonce",
        payerID: "SANDBOXPAYER",
        email: "ana@example.com",
        firstName: "Ana",
        lastName: "Ortega",
        phone: "4075550142",
        billingAddress: address,
        shippingAddress: address,
        deviceData: '{"correlation_id":"sandbox"}',
      };
    },
  };

  return { applePay, googlePay, payPal };
}
