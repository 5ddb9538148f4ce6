import { type ObservableSet, observable } from "mobx";
import { readAccount } from "vornix/core/persistence/account-record";
import { isLookedFor, readSentOrders, type SentOrder } from "vornix/core/persistence/sent-orders";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { Root } from "vornix/core/root";
import type { User } from "vornix/core/user/user";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { LatestRequest } from "vornix/foundation/guards/latest-request";

const key = storageKeys.SENT_ORDERS;

/**
 * The sent orders whose confirmation the guest hasn't seen yet. Each of them may have been placed
 * or not. The device stores the list, because the app may end before the response arrives.
 *
 * - `findSentOrders` looks for them in the background, also after a restart of the app.
 * - `sendOrder` looks an order up before the guest sees a failure, unless the card was declined or
 *   the service has clearly rejected the first try. After RETRY no rejection is clear, because the
 *   first request may have succeeded.
 * - Browsers may resend a request by themselves, so even a clear rejection can be wrong. The guest
 *   sees the rejection at once, and `reportAndKeepLooking` goes on looking for the order.
 */
class SentOrders {
  readonly searches = new LatestRequest();
  /** For each order id, a function that closes the dialog about the order if it is still open. */
  readonly retractions = new Map<string, () => void>();
  /** The sent orders that this page knows. `read()` adds those of other tabs. */
  private all: SentOrder[] = [];
  private readonly claimed = observable.set<string>();
  private readonly forgotten = new Set<string>();
  /** Orders whose confirmation is open or about to open. */
  private readonly confirmed = new Set<string>();

  constructor(private readonly rootStore: Root) {}

  /** Returns the orders that haven't been reported as placed yet. */
  async unreported() {
    return (await this.read()).filter(({ orderId }) => !this.claimed.has(orderId));
  }

  /** Like `unreported()`, without the orders of other accounts. */
  async unreportedOfGuest() {
    const guest = await this.readGuest();
    return (await this.unreported()).filter(({ account }) => !account || account === guest);
  }

  /** Whether the order was sent and its result is still unknown. */
  async isInDoubt(orderId: string) {
    return (await this.unreported()).some((sent) => sent.orderId === orderId && !sent.isRefused);
  }

  async remember({ orderId, emailId }: Pick<SentOrder, "orderId" | "emailId">) {
    const account = await this.readGuest();
    await this.read();
    this.forgotten.delete(orderId);
    await this.keep([...this.without(orderId), { orderId, emailId, account, sentAt: Date.now() }]);
  }

  async setRefused(orderId: string, isRefused: boolean) {
    await this.read();
    await this.keep(
      this.all.map((sent) => (sent.orderId === orderId ? { ...sent, isRefused } : sent)),
    );
  }

  isClaimed(orderId: string) {
    return this.claimed.has(orderId);
  }

  /**
   * Call this before reporting a placed order to the guest. Only the first call returns the order,
   * so that it is reported once.
   */
  claim(orderId: string): SentOrder | undefined {
    if (this.claimed.has(orderId)) return undefined;
    this.claimed.add(orderId);
    return this.all.find((sent) => sent.orderId === orderId);
  }

  /** Marks the order's confirmation as open, until the returned function is called. */
  confirm(orderId: string) {
    this.confirmed.add(orderId);
    return () => void this.confirmed.delete(orderId);
  }

  isConfirmed(orderId: string) {
    return this.confirmed.has(orderId);
  }

  /** Whether another order is being sent, or its confirmation is open. */
  isOtherConfirmed(orderId: string) {
    const others = [...this.confirmed, ...ordersUnderWay(this.rootStore)];
    return others.some((other) => other !== orderId);
  }

  /** Removes an order, so that it isn't reported again. */
  async forget(orderId: string) {
    this.forgotten.add(orderId);
    await this.read();
    await this.keep(this.without(orderId));
  }

  /** Removes an order that wasn't placed, unless the guest has sent it again meanwhile. */
  async giveUp(sent: SentOrder) {
    await this.read();
    if (!this.all.includes(sent)) return;
    this.forgotten.add(sent.orderId);
    await this.keep(this.without(sent.orderId));
  }

  private without(orderId: string) {
    return this.all.filter((sent) => sent.orderId !== orderId);
  }

  private async readGuest() {
    const { platformUtil, user } = this.rootStore;
    return user.isLoggedIn ? readAccount(platformUtil) : null;
  }

  /** Reads the stored orders again, because another tab of the site may have added one. */
  private async read() {
    const kept = await readSentOrders(this.rootStore.platformUtil);
    const known = new Set([...this.forgotten, ...this.all.map(({ orderId }) => orderId)]);
    const sentElsewhere = kept.filter(({ orderId }) => !known.has(orderId));
    this.all = [...this.all, ...sentElsewhere].filter(isLookedFor);
    return this.all;
  }

  private async keep(orders: SentOrder[]) {
    const { platformUtil } = this.rootStore;
    this.all = orders;
    await ignoreFailure(
      orders.length
        ? platformUtil.saveInLocalStorage(key, JSON.stringify(orders))
        : platformUtil.removeFromLocalStorage(key),
    );
  }
}

const underWay = new WeakMap<Root, ObservableSet<string>>();

/** The ids of the orders that are being sent. They survive a reload of the app. */
export function ordersUnderWay(root: Root) {
  const orders = underWay.get(root) ?? observable.set<string>();
  underWay.set(root, orders);
  return orders;
}

const known = new WeakMap<User, SentOrders>();

/** Returns the sent orders. A reload of the app starts a new list from storage. */
export function sentOrdersOf(root: Root): SentOrders {
  const sentOrders = known.get(root.user) ?? new SentOrders(root);
  known.set(root.user, sentOrders);
  return sentOrders;
}
