import type { SubmitResult } from "./submit-result";

/**
 * Prevents an order from being submitted twice. While it is being sent, and once it is placed,
 * further calls get the first one's result. A failed order can be submitted again.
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
