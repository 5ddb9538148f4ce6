import { configure } from "mobx";
import { openBrowser } from "../bridge/browser-device";
import { createSiteUtil } from "../bridge/site-util";
import { SiteRouter } from "../router/site-router";
import { stores } from "../stores";
import { SiteRoot } from "./site-root";

configure({ enforceActions: "always" });

/** The open page: its browser, the way it moves, and its stores. */
export const device = openBrowser();
export const router = new SiteRouter();
export const root = new SiteRoot(createSiteUtil(device, router), stores);
