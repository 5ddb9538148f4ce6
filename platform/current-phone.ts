import { createAppUtil } from "./app-util";
import { openDevice } from "./device/open-device";

/** The device that the app runs on, and its platform bridge. */
export const device = openDevice();
export const appUtil = createAppUtil(device);
