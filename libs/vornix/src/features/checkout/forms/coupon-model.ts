import { action, observable } from "mobx";
import type { CouponModelInterface } from "./coupon-model-interface";

/** The coupon code that the guest is typing, and the coupon that the services have applied. */
export class CouponModel implements CouponModelInterface {
  @observable accessor couponCode: string | null = "";
  /** False if the last code couldn't be applied. */
  @observable accessor isCouponValid = true;
  /** In dollars. Can be negative. */
  @observable accessor couponDiscount: number | null = null;
  /** The applied coupon's description or code. */
  @observable accessor appliedCouponCode: string | null = null;
  @observable accessor canRemoveCoupon = true;
  @observable accessor showCouponCode = true;
  @observable accessor isCouponLoading = false;
  /** Always empty. `isCouponValid` marks a code that couldn't be applied. */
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
