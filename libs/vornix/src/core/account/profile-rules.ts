/*
 * Combines the shared account rules into one schema for the name, phone, email and password forms
 * of the profile. Each confirmation refers to a sibling field, so the values must be validated
 * together as one object.
 */
import { object, ref, string } from "yup";
import { emailAddress, personName, phoneNumber } from "./account-rules";

const password = () => string().required("Please enter a value");
/**
 * `required` catches the empty address that the email rule lets through, with the same message.
 */
const email = () => emailAddress().required("Please enter a valid email");
const samePassword = "New Password and Confirm Password should be same.";

/** The rules for the fields of `UserProfileModel`. */
export const profileRules = () =>
  object({
    updatedUserFirstName: personName(),
    userLastName: personName(),
    updatedUserMobileNumber: string().required("Please enter phone number").concat(phoneNumber()),
    newUserEmailAddress: email(),
    confirmNewUserEmailAddress: email().oneOf([ref("newUserEmailAddress")], "Emails don't match"),
    userNewPassword: password(),
    userConfirmPassword: password().oneOf([ref("userNewPassword")], samePassword),
    resetPasswordEmailAddress: email(),
    resetPasswordNewPassword: password(),
    resetPasswordConfirmNewPassword: password().oneOf(
      [ref("resetPasswordNewPassword")],
      samePassword,
    ),
  });
