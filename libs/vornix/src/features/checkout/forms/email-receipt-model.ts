import { action, computed, observable } from "mobx";
import { fieldErrors, hasErrors } from "vornix/core/forms/field-errors";
import type { Messages } from "vornix/core/messages/messages";
import type { PlatformUtil } from "vornix/core/platform-util";
import { object, string } from "yup";
import type { EmailReceiptModelInterface } from "./email-receipt-model-interface";
import { reportMissingDetails } from "./missing-details";
import { onlyWhile } from "./only-while";

const email = () => string().required("Please enter email").email("Please enter valid email");
const rules = () => object({ emailId: onlyWhile("isEmailVisible", email()) });

/** The email address for the receipt in Mobile Pay. Signed-in guests don't enter one. */
export class EmailReceiptModel implements EmailReceiptModelInterface {
  @observable accessor emailId: string | undefined;
  @observable accessor isEmailVisible = true;
  /** The element to scroll to on a web page. */
  componentRef: unknown;
  readonly emailMaxLength = 40;

  constructor(readonly platformUtil: PlatformUtil) {}

  @action setUserData(emailId?: string) {
    this.emailId = emailId;
    this.isEmailVisible = false;
  }

  @computed get errors() {
    return fieldErrors(rules, this);
  }

  @computed get isValid() {
    return !hasErrors(this.errors);
  }

  handleInvalidModel(appMessages: Messages) {
    const goToField = () => void this.platformUtil.scrollToElement(this.componentRef);
    const options = { okBtnText: "OK", okBtnOnClick: goToField };
    const message = "Please enter the email address field";
    appMessages.showError("Missing Details.", message, null, options);
    const intent = "Error modal for email details missing for receipt";
    reportMissingDetails(this.platformUtil, intent, "EmailReceipt-Error-Modal");
  }
}
