import { ActiveInputField } from "vornix/core/account/active-input-field";
import type { User } from "vornix/core/user/user";
import { t } from "vornix/foundation/texts";

const { FIRST_NAME, LAST_NAME, MOBILE_NUMBER, EMAIL, PASSWORD, DOB } = ActiveInputField;

interface EditedField {
  /** Sends the values of the field's form. */
  save: (user: User) => Promise<unknown>;
  /** The texts of the dialog that asks for confirmation, and of the one that reports success. */
  title: string;
  question: string;
  doneTitle: string;
  doneText: string;
  button?: string;
}

const hasPhone = ({ userProfile }: User) => Object.keys(userProfile?.defaultPhone ?? {}).length > 0;

const fields: Record<ActiveInputField, () => EditedField> = {
  [FIRST_NAME]: () => ({
    save: (user) => user.updateName(),
    title: "Change First Name",
    question: "Are you sure you want to update your first name?",
    doneTitle: "First Name Changed",
    doneText: "Your new first name has been saved.",
  }),
  [LAST_NAME]: () => ({
    save: (user) => user.updateName(),
    title: "Change Last Name",
    question: "Are you sure you want to update your last name?",
    doneTitle: "Last Name Changed",
    doneText: "Your new last name has been saved.",
  }),
  [MOBILE_NUMBER]: () => ({
    save: (user) => (hasPhone(user) ? user.updatePhoneNumber() : user.addPhoneNumber()),
    title: t("text.myaccount.editmobile.title", "Change Mobile Number"),
    question: "Are you sure you want to update your mobile number?",
    doneTitle: "Mobile Number Changed",
    doneText: "Your new mobile number has been saved.",
  }),
  [EMAIL]: () => ({
    save: (user) => user.updateEmailAddress(),
    title: "Change Email Address",
    question: "Are you sure you want to change your email address?",
    doneTitle: "Email Address Changed",
    doneText: "Your new email address has been saved.",
  }),
  [PASSWORD]: () => ({
    save: (user) => user.updateUserPassword(),
    title: "Change Password",
    question: "Are you sure you want to update your password?",
    doneTitle: "Password Changed",
    doneText: "Your new password has been saved.",
  }),
  [DOB]: () => ({
    save: (user) => user.updateUserDob(),
    title: "Add Birthday",
    question: "Are you sure you want to add your date of birth?",
    doneTitle: "Birthday Changed",
    doneText: "Your birthday has been saved.",
    button: "OK",
  }),
};

export const editedField = (field: ActiveInputField) => fields[field]();
