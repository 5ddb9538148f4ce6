import type { WebOnly } from "vornix/core/platform-util";
import { Logger } from "vornix/foundation/logger";

const ignore = (operation: string) => () => Logger.log(`${operation} does nothing on the phone`);

/**
 * No-ops for operations of web pages that the shared code also calls on the phone. The stores use
 * some of the return values.
 */
export const webOnly: WebOnly = {
  scrollToPosition: ignore("scrollToPosition"),
  scrollToElement: async () => ignore("scrollToElement")(),
  loadScript: ignore("loadScript"),
  addUrlParam: ignore("addUrlParam"),
  removeUrlParam: ignore("removeUrlParam"),
  refreshPage: () => {},
  getHostName: () => "localhost",
  getHostProtocol: () => "https",
  getPreviousURL: () => "Need to implement in App Utils",
  getDeviceType: () => "Need to implement in App Utils",
  getiOSversion: () => null,
  print: () => {},
};
