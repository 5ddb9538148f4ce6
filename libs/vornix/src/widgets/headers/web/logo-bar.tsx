import { HomeLogo } from "./home-link";
import { PageBar } from "./page-bar";

/** Shown until a page's own header and the stores have loaded. */
export const LogoBar = () => (
  <PageBar>
    <HomeLogo />
  </PageBar>
);
