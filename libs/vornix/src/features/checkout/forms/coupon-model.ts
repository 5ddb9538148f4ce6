import { action, observable } from "mobx";
import type { CouponModelInterface } from "./coupon-model-interface";

/**
 * The coupon of an order or a check: the code being typed, and the coupon that the services have
 * applied.
 */
export class CouponModel implements CouponModelInterface {
  @observable accessor couponCode: string | null = "";
  /** False after a code was rejected. */
  @observable accessor isCouponValid = true;
  /** In dollars. Some services return it as a negative number. */
  @observable accessor couponDiscount: number | null = null;
  /** The applied coupon's description, or its code if it has none. */
  @observable accessor appliedCouponCode: string | null = null;
  @observable accessor canRemoveCoupon = true;
  @observable accessor showCouponCode = true;
  @observable accessor isCouponLoading = false;
  /** Always empty: `isCouponValid` marks a rejected code. */
  readonly errors = {};

  @action resetModel() {
    this.couponCode = "";
    this.isCouponValid = true;
    this.couponDiscount = null;
    this.appliedCouponCode = null;
    this.canRemoveCoupon = true;
    this.showCouponCode = true;
    this.isCouponLoading = false;
  }
}
