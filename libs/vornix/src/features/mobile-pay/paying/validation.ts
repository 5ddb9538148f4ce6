import { runInAction } from "mobx";
import type { MobilePay } from "../mobile-pay";

/** Returns whether the form is valid. If not, shows an error. */
export function checkPage(store: MobilePay) {
  const { payment, emailReceiptModel, appMessages, rootStore } = store;
  if (store.isValid && !payment.lacksChoice) return true;
  runInAction(() => {
    store.formState.submitCount += 1;
  });
  rootStore.common.accordionModel.setFormSubmitted();
  if (!payment.isValid || payment.lacksChoice) {
    payment.handleInvalidModel(appMessages, rootStore.isMobile);
  } else if (!rootStore.user.isLoggedIn && !emailReceiptModel.isValid) {
    emailReceiptModel.handleInvalidModel(appMessages);
  } else if (!payment.gratuityModel.isValid) {
    payment.gratuityModel.handleInvalidModel(appMessages);
  }
  return false;
}
