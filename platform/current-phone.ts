import { createAppUtil } from "./app-util";
import { openDevice } from "./device/open-device";

/** The phone that the app runs on, and the app's one bridge to it. */
export const device = openDevice();
export const appUtil = createAppUtil(device);
