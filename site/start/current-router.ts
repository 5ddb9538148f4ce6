import { SiteRouter } from "../router/site-router";

/** The router of the open page. */
export const router = new SiteRouter();
