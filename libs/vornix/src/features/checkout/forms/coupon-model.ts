import { action, observable } from "mobx";
import type { CouponModelInterface } from "./coupon-model-interface";

/** The coupon of an order or a check: the code being typed, and what the servers have applied. */
export class CouponModel implements CouponModelInterface {
  @observable accessor couponCode: string | null = "";
  /** False after a code was refused. */
  @observable accessor isCouponValid = true;
  /** In dollars; its sign differs from server to server. */
  @observable accessor couponDiscount: number | null = null;
  /** Its description or its code. */
  @observable accessor appliedCouponCode: string | null = null;
  @observable accessor canRemoveCoupon = true;
  @observable accessor showCouponCode = true;
  @observable accessor isCouponLoading = false;
  /** A refused code is told by `isCouponValid`. */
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
