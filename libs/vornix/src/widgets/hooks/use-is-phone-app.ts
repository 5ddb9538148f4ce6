import { useOptionalStore } from "vornix/core/use-store";
import { PlatformType } from "vornix/foundation/platform-type";

/** True in the phone app, false on the web site. */
export const useIsPhoneApp = (): boolean =>
  useOptionalStore()?.platformUtil?.PLATFORM_TYPE === PlatformType.APP;
