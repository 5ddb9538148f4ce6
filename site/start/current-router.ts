import { SiteRouter } from "../router/site-router";

/** How the open page moves. */
export const router = new SiteRouter();
