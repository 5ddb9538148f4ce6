import type { DELIVERY_TIME_UPDATED_USER_DECISION } from "vornix/foundation/delivery-dialogs";

type Decision = DELIVERY_TIME_UPDATED_USER_DECISION | null;

/** Lets callers wait for the guest's decision about a changed delivery time. */
export class DeliveryTimeQuestion {
  private waiting: ((decision: Decision) => void)[] = [];

  ask() {
    return new Promise<Decision>((resolve) => this.waiting.push(resolve));
  }

  answer(decision: Decision) {
    const waiting = this.waiting;
    this.waiting = [];
    for (const resolve of waiting) resolve(decision);
  }
}
