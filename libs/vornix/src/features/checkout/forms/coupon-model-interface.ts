/** The group's own pages use these members. */
export interface CouponModelInterface {
  couponCode: string | null;
  isCouponValid: boolean;
  couponDiscount: number | null;
  appliedCouponCode: string | null;
  canRemoveCoupon: boolean;
  showCouponCode: boolean;
  isCouponLoading: boolean;
  readonly errors: Record<string, string>;
  resetModel: () => void;
}
