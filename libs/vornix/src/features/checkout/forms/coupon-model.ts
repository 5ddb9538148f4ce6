import { action, observable } from "mobx";
import { actionWrite } from "vornix/core/action-write";
import type { CouponModelInterface } from "./coupon-model-interface";

/** The coupon of an order or a check: the code being typed, and what the servers have applied. */
export class CouponModel implements CouponModelInterface {
  @actionWrite @observable accessor couponCode: string | null = "";
  /** False after a code was refused. */
  @actionWrite @observable accessor isCouponValid = true;
  /** In dollars; its sign differs from server to server. */
  @actionWrite @observable accessor couponDiscount: number | null = null;
  /** Its description or its code. */
  @actionWrite @observable accessor appliedCouponCode: string | null = null;
  @actionWrite @observable accessor canRemoveCoupon = true;
  @actionWrite @observable accessor showCouponCode = true;
  @actionWrite @observable accessor isCouponLoading = false;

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
