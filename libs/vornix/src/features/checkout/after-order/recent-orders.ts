import moment from "moment";
import ApiServices from "vornix/api/api-services";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import { ERROR_STRINGS, Errors } from "vornix/foundation/error-texts";
import { readJson } from "vornix/foundation/guards/read-json";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import type { Checkout } from "../checkout";

const key = storageKeys.RECENT_ORDER_DETAILS;

interface RecentOrder {
  id: string;
  emailId: string;
  /** Milliseconds. */
  orderTime: number;
}

const isOrderList = (value: unknown): value is RecentOrder[] => Array.isArray(value);

/** Orders of the last six months, for guests without an account. */
export async function keepRecentOrder({ rootStore }: Checkout, order: RecentOrder) {
  const { platformUtil, menuList } = rootStore;
  const [, text] = await handle(platformUtil.getFromLocalStorage(key));
  const orders = [...(readJson(text, isOrderList) ?? []), order];
  const oldest = moment().subtract(6, "months").valueOf();
  const recent = orders.filter(({ orderTime }) => orderTime > oldest);
  try {
    await platformUtil.saveInLocalStorage(key, JSON.stringify(recent));
    await menuList?.fetchRecentOrdersFromLocalStorage();
  } catch (failure) {
    Logger.log(failure);
  }
}

/** False when the feedback didn't arrive, which the guest has been told. */
export async function rateVisit({ appMessages }: Checkout, feedback: object) {
  const [failure, answer] = await handle(ApiServices.User.rateVisit(feedback));
  if (!failure) return answer?.feedbackSubmit;
  const [fault] = ApiServices.Cart.parseErrors(failure)?.faults ?? [];
  const message = fault?.faultDescription || Errors.RATE_USER_VISIT_FAILED.message;
  appMessages.showError(ERROR_STRINGS.SORRY_SOMETHING_WENT_WRONG, message);
  return false;
}
