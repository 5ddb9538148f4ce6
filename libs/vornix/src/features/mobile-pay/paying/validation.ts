import { runInAction } from "mobx";
import type { MobilePay } from "../mobile-pay";

/** Whether the guest may pay now. If not, the first thing that stands in the way shows itself. */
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
