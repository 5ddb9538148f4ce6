import { readAccount } from "vornix/core/persistence/account-record";
import { isLookedFor, readSentOrders, type SentOrder } from "vornix/core/persistence/sent-orders";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { Root } from "vornix/core/root";
import type { User } from "vornix/core/user/user";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { handle } from "vornix/foundation/handle";

const key = storageKeys.SENT_ORDERS;

/**
 * The orders that have gone out, each until its guest knows what has become of it: as a rule one, and
 * for a moment. The phone remembers them as well, for the app may end before the answer comes.
 */
class SentOrders {
  readonly searches = new LatestRequest();
  /** Not read yet, as long as there is none. */
  private all: SentOrder[] | undefined;
  private readonly claimed = new Set<string>();

  constructor(private readonly rootStore: Root) {}

  /** Those of which nobody has told their guest yet. */
  async open(): Promise<SentOrder[]> {
    const kept = this.all ?? (await readSentOrders(this.rootStore.platformUtil));
    this.all ??= kept;
    return this.all.filter((sent) => isLookedFor(sent) && !this.claimed.has(sent.orderId));
  }

  /** Without those of other accounts. */
  async openOfGuest() {
    const guest = await this.readGuest();
    return (await this.open()).filter(({ account }) => !account || account === guest);
  }

  async remember({ orderId, emailId }: Pick<SentOrder, "orderId" | "emailId">) {
    const account = await this.readGuest();
    const others = (await this.open()).filter((sent) => sent.orderId !== orderId);
    await this.keep([...others, { orderId, emailId, account, sentAt: Date.now() }]);
  }

  /** For who learns that an order is placed: the first gets it, and tells the guest. */
  claim(orderId: string): SentOrder | undefined {
    if (this.claimed.has(orderId)) return undefined;
    this.claimed.add(orderId);
    return this.all?.find((sent) => sent.orderId === orderId);
  }

  /** The guest knows. */
  async forget(orderId: string) {
    await this.open();
    await this.keep((this.all ?? []).filter((sent) => sent.orderId !== orderId));
  }

  private async readGuest() {
    const { platformUtil, user } = this.rootStore;
    return user.isLoggedIn ? readAccount(platformUtil) : null;
  }

  private async keep(orders: SentOrder[]) {
    const { platformUtil } = this.rootStore;
    this.all = orders;
    await handle(
      orders.length
        ? platformUtil.saveInLocalStorage(key, JSON.stringify(orders))
        : platformUtil.removeFromLocalStorage(key),
    );
  }
}

const known = new WeakMap<User, SentOrders>();

/** What the open stores know of them. Stores that have started anew begin with what the phone keeps. */
export function sentOrdersOf(root: Root): SentOrders {
  const sentOrders = known.get(root.user) ?? new SentOrders(root);
  known.set(root.user, sentOrders);
  return sentOrders;
}
