import ApiServices from "vornix/api/api-services";
import { type DialogueCode, DialogueCodes } from "vornix/foundation/dialogue-codes";
import { handle } from "vornix/foundation/handle";
import type { MobilePay } from "../mobile-pay";
import { recordError } from "../reports";
import { Route } from "../route";
import { showDialog } from "../show-dialog";

const { ERROR_SHORT_TOKEN_MISSING, ERROR_SHORT_TOKEN_SUMMARY } = DialogueCodes;

/** Opens the check of an order by the order's token. */
export async function loadCheckOfOrder(store: MobilePay, token: string | null | undefined) {
  const { checkModel, rootStore, isApp } = store;
  const isNewest = store.checkRequests.start();
  store.route = Route.DIGITAL_CHECK_LOADING;
  if (!token) return showNoCheck(store, ERROR_SHORT_TOKEN_MISSING);
  const [failure, response] = await handle(ApiServices.Curbside.getCheckSummary(token));
  if (!isNewest()) return;
  const paymentCode = response?.orderSummary?.tokenID ?? "";
  if (!isApp && paymentCode) {
    rootStore.platformUtil.redirectToURL(`/pay?paymentCode=${paymentCode}`);
    return;
  }
  checkModel.errorMessage = "";
  checkModel.paymentCode = paymentCode;
  if (!store.canLoadCheck) {
    showNoCheck(store, ERROR_SHORT_TOKEN_SUMMARY);
    const { message } = ApiServices.Common.handleUIErrorAndOverride(failure, { message: "" });
    recordError(store, message || "The order has no check");
    return;
  }
  await store.loadCheck();
  store.dispatchMobilePayScan("link");
}

function showNoCheck(store: MobilePay, code: DialogueCode) {
  store.checkModel.dialogueCode = code;
  const okBtnOnClick = () => store._redirectToHome();
  const options = { undismissible: true, okBtnText: "Ok", okBtnOnClick };
  showDialog(store, "Something went wrong", "", options);
}
