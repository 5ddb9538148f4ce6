/*
 * Builds the yup rules and messages that the account forms share, with a new schema from each call
 * so that a form can add its own rules.
 */
import { string } from "yup";

export const mandatory = "This field is mandatory";

export const personName = () =>
  string()
    .min(2, "Min. 2 characters required")
    .max(32, "Max. characters allowed are 32")
    .required(mandatory);

/**
 * Yup's email rule accepts an empty string, so a mandatory address also needs `required`.
 */
export const emailAddress = () => string().email("Please enter a valid email");

/** A North American phone number, with or without separators. */
export const phonePattern = /^(1\s?)?(\d{3}|\(\d{3}\))[\s-]?\d{3}[\s-]?\d{4}$/;

/**
 * Unlike the email rule, this one rejects an empty string.
 */
export const phoneNumber = () => string().matches(phonePattern, "Phone number is not valid");
