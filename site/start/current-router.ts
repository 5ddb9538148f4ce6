import { SiteRouter } from "../router/site-router";

export const router = new SiteRouter();
