import { useOptionalStore } from "vornix/core/use-store";
import { PlatformType } from "vornix/foundation/platform-type";

/** Whether this is the phone app. The group's web site draws the same widgets. */
export const useIsPhoneApp = (): boolean =>
  useOptionalStore()?.platformUtil?.PLATFORM_TYPE === PlatformType.APP;
