import { extractFromFullName } from "vornix/foundation/names";
import type { Payment } from "../payment/payment";

export interface Contact {
  firstName?: string;
  lastName?: string;
  phoneNumber?: string;
  emailId?: string;
  confirmEmailId?: string;
}

interface AppleContact {
  givenName?: string;
  familyName?: string;
  phoneNumber?: string;
  emailAddress?: string;
}

/** Returns the contact details from PayPal, with a space for a missing name. */
export function payPalContact({ payPalPaymentPayload }: Payment): Contact {
  const { firstName, lastName, phone, email } = payPalPaymentPayload.payPalPayment;
  return {
    firstName: firstName || " ",
    lastName: lastName || " ",
    phoneNumber: phone,
    emailId: email,
    confirmEmailId: email,
  };
}

export function applePayContact({ applePayAuthorization }: Payment): Contact {
  const billing = applePayAuthorization?.billingContact as AppleContact | undefined;
  const shipping = applePayAuthorization?.shippingContact as AppleContact | undefined;
  return {
    firstName: billing?.givenName || " ",
    lastName: billing?.familyName || " ",
    phoneNumber: billing?.phoneNumber || shipping?.phoneNumber,
    emailId: billing?.emailAddress || shipping?.emailAddress,
  };
}

export function googlePayContact({ googlePayAuthorization }: Payment): Contact {
  const { email, paymentMethodData } = (googlePayAuthorization ?? {}) as {
    email?: string;
    paymentMethodData?: { info?: { billingAddress?: { name?: string; phoneNumber?: string } } };
  };
  const address = paymentMethodData?.info?.billingAddress;
  const name = address && extractFromFullName(address.name);
  return {
    ...(name && { firstName: name.first || " ", lastName: name.last || " " }),
    phoneNumber: address?.phoneNumber,
    emailId: email,
    confirmEmailId: email,
  };
}

/** Fills in the fields of the request that the guest has left empty. */
export function completeContact<Request extends Contact>(request: Request, known: Contact) {
  const missing = Object.entries(known).filter(
    ([field, value]) => value && !request[field as keyof Contact],
  );
  return { ...request, ...Object.fromEntries(missing) };
}
