import { getEnvProps } from "vornix/foundation/environment";
import { handle } from "vornix/foundation/handle";
import { PlatformType } from "vornix/foundation/platform-type";
import { readAccount } from "../persistence/account-record";
import { isLookedFor, readSentOrders } from "../persistence/sent-orders";
import type { User } from "./user";

/** In a browser, and in builds that say so, a remembered guest is signed in without being recognised. */
export const opensByItself = ({ rootStore }: User) =>
  rootStore.platformUtil.PLATFORM_TYPE !== PlatformType.APP ||
  getEnvProps().BYPASS_BIOMETRIC_AUTH_FOR_SAVED_CREDS === "true";

/**
 * Where the phone can't tell by a face or a finger who opens the app, nobody is signed in until they
 * do it themselves. Only a guest who waits for word of an order stays: they would order again.
 */
export async function forgetUnlessRecognised(user: User) {
  if (opensByItself(user)) return;
  const { platformUtil } = user.rootStore;
  const guest = await readAccount(platformUtil);
  if (!guest) return;
  await handle(platformUtil.determineDeviceAuthSupport());
  if (await platformUtil.isBiometricsEnabled(false)) return;
  const sent = await readSentOrders(platformUtil);
  const awaited = sent.filter((order) => !order.isRefused && isLookedFor(order));
  if (awaited.some(({ account }) => account === guest)) return;
  await user.forgetGuest();
}
