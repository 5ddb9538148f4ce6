import { mixed, object, string } from "yup";

/** Requires a selected record with a value in the given member. */
const chosen = (message: string, member: string) =>
  mixed<Record<string, unknown>>()
    .nullable()
    .test("chosen", message, (record) => Boolean(record?.[member]));

export const lookUpRules = () =>
  object({
    dateOfOrder: mixed().required("Please select date of order"),
    orderAmount: string().required("Please enter total bill amount"),
    lastFourDigits: string()
      .required("Please enter last four digits")
      .matches(/^(\d{4})?$/, "Minimum 4 characters required"),
    paymentMethod: chosen("Please select payment method", "label"),
    location: chosen("Please select restaurant location", "restaurantNumber"),
    emailAddressToSendReceipt: string().email("Please enter a valid email"),
  });
