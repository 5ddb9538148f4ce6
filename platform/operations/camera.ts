import type { Camera } from "vornix/core/platform-util";
import type { Device } from "../device/device";

export const camera = (device: Device): Camera => ({
  requestCameraPermission: () => device.camera.request(),
});
