import { createAppUtil } from "./app-util";
import { openDevice } from "./device/open-device";

/** The device that the app runs on, and the only platform bridge to it. */
export const device = openDevice();
export const appUtil = createAppUtil(device);
