import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import { UIError } from "vornix/api/errors/ui-error";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { handle } from "vornix/foundation/handle";
import { t } from "vornix/foundation/texts";
import type { Checkout } from "../checkout";
import { isCheckExpired, showCheckExpired } from "../start/check-expiry";
import { syncOrder } from "../start/sync-models";

export async function applyCoupon(store: Checkout) {
  if (isCheckExpired(store)) {
    showCheckExpired(store);
    return;
  }
  const { cartOrder, payment, rootStore } = store;
  const { couponModel } = payment;
  if (!cartOrder) return;
  couponModel.isCouponLoading = true;
  const typed = couponModel.couponCode ?? "";
  const [failure, response] = await handle(
    store.orderChanges.next(async (token) => {
      const found = await ApiServices.Cart.applyCouponCode(cartOrder.orderId, typed.trim(), token);
      if (found?.order) void syncOrder(store, found.order);
      return found;
    }),
  );
  runInAction(() => {
    couponModel.isCouponLoading = false;
    couponModel.isCouponValid = Boolean(response);
    if (response) couponModel.couponCode = "";
  });
  const report = (name: string, data: object) =>
    rootStore.platformUtil.dispatchEvent("AnalyticsEvent", name, data);
  if (response) {
    const { couponCode, couponDiscount } = response.order ?? {};
    report("couponSuccess", {
      couponCode: couponCode ?? "",
      couponAmount: Math.abs(couponDiscount ?? 0),
      couponMessage: "Coupon Code Applied",
    });
    return;
  }
  const [reason] = (failure instanceof UIError && failure.errors) || [];
  report("couponFail", {
    couponCode: typed,
    couponMessage: reason?.message || t("error.coupon.invalid"),
    errorCode: reason?.code ?? "",
  });
}

/** If the request fails, the coupon stays, and no error is shown. */
export async function removeCoupon(store: Checkout) {
  const { cartOrder } = store;
  const { couponCode } = cartOrder ?? {};
  if (!cartOrder || !couponCode) return;
  await ignoreFailure(
    store.orderChanges.next(async (token) => {
      const { Cart } = ApiServices;
      const response = await Cart.removeCouponCode(cartOrder.orderId, couponCode.trim(), token);
      if (response?.order) void syncOrder(store, response.order);
    }),
  );
}
