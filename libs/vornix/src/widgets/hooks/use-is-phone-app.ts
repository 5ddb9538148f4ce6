import { useOptionalStore } from "vornix/core/use-store";
import { PlatformType } from "vornix/foundation/platform-type";

export const useIsPhoneApp = (): boolean =>
  useOptionalStore()?.platformUtil?.PLATFORM_TYPE === PlatformType.APP;
