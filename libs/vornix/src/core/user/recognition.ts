import { getEnvProps } from "vornix/foundation/environment";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { PlatformType } from "vornix/foundation/platform-type";
import { readAccount } from "../persistence/account-record";
import { isLookedFor, readSentOrders } from "../persistence/sent-orders";
import type { User } from "./user";

/** Whether remembered guests are signed in without biometrics: on web pages, or by a setting. */
export const skipsBiometrics = ({ rootStore }: User) =>
  rootStore.platformUtil.PLATFORM_TYPE !== PlatformType.APP ||
  getEnvProps().BYPASS_BIOMETRIC_AUTH_FOR_SAVED_CREDS === "true";

/**
 * Signs the remembered guest out if the phone can't recognise them by biometrics. A guest who waits
 * for an order's outcome stays signed in, or they might order again.
 */
export async function forgetUnlessRecognised(user: User) {
  if (skipsBiometrics(user)) return;
  const { platformUtil } = user.rootStore;
  const guest = await readAccount(platformUtil);
  if (!guest) return;
  await ignoreFailure(platformUtil.determineDeviceAuthSupport());
  if (await platformUtil.isBiometricsEnabled(false)) return;
  const sent = await readSentOrders(platformUtil);
  const awaited = sent.filter((order) => !order.isRefused && isLookedFor(order));
  if (awaited.some(({ account }) => account === guest)) return;
  await user.forgetGuest();
}
