import type { Token } from "vornix/api/services/service";
import type { Root } from "vornix/core/root";
import { OneAfterAnother } from "vornix/foundation/guards/one-after-another";

/**
 * Runs the stores' changes of the order one after another, and gives each the guest's token. An
 * order waits for them before it is sent, so call `next()` right at the press. Only `ensureAuth()`
 * goes before it, because the guest may have to sign in first.
 */
export class OrderChanges extends OneAfterAnother {
  constructor(private readonly root: Root) {
    super();
  }

  override next<T>(change: (token: Token) => Promise<T>) {
    return super.next(async () => change(await this.root.user.getTokenSilentIfLoggedIn()));
  }
}
