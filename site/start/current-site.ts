import { SiteRoot } from "vornix/features/web/site-root";
import { openBrowser } from "../bridge/browser-device";
import { createSiteUtil } from "../bridge/site-util";
import { stores } from "../stores";
import { router } from "./current-router";

export const device = openBrowser();
export const root = new SiteRoot(createSiteUtil(device, router), stores);
