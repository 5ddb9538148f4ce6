import type { SubmitResult } from "./submit-result";

/**
 * Lets each order through once. While it is on its way, and for good once it is accepted, whoever
 * submits it again gets the first one's result. A failed order may go out again as soon as that is
 * certain, though the guest may still be reading why it failed.
 */
export class OrderGate {
  private passing: { orderId: string; result: Promise<SubmitResult> } | null = null;

  resultOf(orderId: string | undefined) {
    return this.passing && this.passing.orderId === orderId ? this.passing.result : null;
  }

  /** `submit` calls `open` when the order has failed. */
  pass(orderId: string, submit: (open: () => void) => Promise<SubmitResult>) {
    const open = () => {
      if (this.passing === mine) this.passing = null;
    };
    const mine = { orderId, result: Promise.resolve().then(() => submit(open)) };
    this.passing = mine;
    return mine.result;
  }
}
