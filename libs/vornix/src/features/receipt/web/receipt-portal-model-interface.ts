import type { CheckLine, ReceiptResponse } from "vornix/api/types/check-types";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import type { FieldErrors } from "vornix/core/forms/field-errors";
import type { creditCardProviders, PaymentOption } from "./payment-options";
import type { ReceiptLine } from "./receipt-lines";
import type { ReceiptPayment } from "./receipt-payments";

/** Members that the group's own pages use. */
export interface ReceiptPortalModelInterface {
  dateOfOrder: Date | null | undefined;
  cardType: (typeof creditCardProviders)[number] | undefined;
  paymentMethod: PaymentOption | null | undefined;
  location: RestaurantRecord | null | undefined;
  emailAddressToSendReceipt: string;
  readonly paymentOptions_KVDropdownList: { icon: object; label: string }[];
  readonly creditCardProviders_KVDropdownList: { icon: object; label: string }[];
  orderAmount: string | null | undefined;
  lastFourDigits: string | null | undefined;
  reset: () => void;
  incrementSubmitCount: () => void;
  readonly isValid: boolean;
  readonly errors: FieldErrors;
  handleInvalidForm: () => void;
  readonly isPaymentMethodCreditCard: boolean;
  readonly infoIconTooltipData:
    | {
        title: { i18Key: string; defaultValue: string };
        body: { i18Key: string; defaultValue: string };
      }
    | undefined;
  readonly showInfoToolTip: boolean;
  readonly receiptData: ReceiptResponse | null | undefined;
  setReceiptData: (response: ReceiptResponse | null | undefined) => void;
  readonly receiptDetails: {
    managingPartnerName?: string;
    serverName?: string;
    receiptRestaurantNumber?: string | number;
    receiptNumber?: number;
    receiptCreationDate?: string;
    receiptCreationTime?: string;
    receiptItems?: ReceiptLine[];
  };
  processCheckDetailItems: (line: CheckLine) => ReceiptLine;
  readonly orderType: string | undefined;
  readonly paymentItems: ReceiptPayment[];
  readonly subTotal: string | undefined;
  readonly taxAmount: string | undefined;
  readonly deliveryFee: string | undefined;
  readonly discountAmount: string | undefined;
  readonly tipAmount: string | undefined;
  readonly totalAmount: string | undefined;
  readonly totalValidation: string | undefined;
}
