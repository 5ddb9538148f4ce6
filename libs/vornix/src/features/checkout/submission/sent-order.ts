import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { Root } from "vornix/core/root";
import { readJson } from "vornix/foundation/guards/read-json";
import { handle } from "vornix/foundation/handle";

interface Note {
  orderId: string;
  emailId?: string;
  /** The account that the order is of. */
  userId?: string | number;
  sentAt: number;
}

const noteKey = storageKeys.SENT_ORDER;
const aDay = 86_400_000;

const isRecent = (value: unknown): value is Note => Date.now() - (value as Note).sentAt < aDay;

/**
 * The order that has gone out, until its guest knows what has become of it. The phone remembers it as
 * well: the app may end before the answer comes.
 */
export class SentOrder {
  /** Not read yet, as long as it is undefined. */
  private note: Note | null | undefined;

  constructor(private readonly rootStore: Root) {}

  async read(): Promise<Note | null> {
    if (this.note !== undefined) return this.note;
    const { platformUtil } = this.rootStore;
    const [, text] = await handle(platformUtil.getFromLocalStorage(noteKey));
    // An order may have gone out, or been told of, in the meantime.
    if (this.note === undefined) this.note = readJson(text, isRecent);
    return this.note;
  }

  async remember({ orderId, emailId }: Pick<Note, "orderId" | "emailId">) {
    const { platformUtil, user } = this.rootStore;
    const userId = user.isLoggedIn ? user.userProfile?.userId : undefined;
    this.note = { orderId, emailId, userId, sentAt: Date.now() };
    await handle(platformUtil.saveInLocalStorage(noteKey, JSON.stringify(this.note)));
  }

  /** For who learns that the order is placed: the first gets it, and tells the guest. */
  claim(orderId: string) {
    const { note } = this;
    if (note?.orderId !== orderId) return null;
    this.note = null;
    return note;
  }

  /** The guest knows. */
  async forget() {
    this.note = null;
    await handle(this.rootStore.platformUtil.removeFromLocalStorage(noteKey));
  }
}
