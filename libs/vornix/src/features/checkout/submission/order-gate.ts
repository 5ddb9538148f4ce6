import type { SubmitResult } from "./submit-result";

/**
 * Makes sure that an order is submitted only once. Further calls get the first one's result, while
 * the order is being sent and after it is placed. A failed order can be submitted again at once,
 * even if its error is still open.
 */
export class OrderGate {
  private passing: { orderId: string; result: Promise<SubmitResult> } | null = null;

  resultOf(orderId: string | undefined) {
    return this.passing && this.passing.orderId === orderId ? this.passing.result : null;
  }

  /** `submit` has to call `open` when the order has failed, so that it can be submitted again. */
  pass(orderId: string, submit: (open: () => void) => Promise<SubmitResult>) {
    const open = () => {
      if (this.passing === mine) this.passing = null;
    };
    const mine = { orderId, result: Promise.resolve().then(() => submit(open)) };
    this.passing = mine;
    return mine.result;
  }
}
