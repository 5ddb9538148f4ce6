import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { PlatformUtil } from "vornix/core/platform-util";
import { handle } from "vornix/foundation/handle";

const key = storageKeys.GRATUITY_INFO;

/** Forgets the session, all but the tip of an order that waits for its payment. */
export async function clearSession(platformUtil: PlatformUtil) {
  const [, tip] = await handle(platformUtil.getFromSessionStorage(key));
  await platformUtil.clearSessionStorage();
  if (tip) await platformUtil.saveInSessionStorage(key, tip);
}
