import type { WebOnly } from "vornix/core/platform-util";
import { Logger } from "vornix/foundation/logger";

const ignore = (operation: string) => () => Logger.log(`${operation} does nothing on the phone`);

/** Operations of web pages, which have no effect on the phone. */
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
