import { createAppUtil } from "./app-util";
import { openDevice } from "./device/open-device";

/** The device that the app runs on. */
export const device = openDevice();
/** The device's platform bridge. */
export const appUtil = createAppUtil(device);
