import { HomeLogo } from "./home-link";
import { PageBar } from "./page-bar";

/** Stands for a page's own header until its code and the stores are there. */
export const LogoBar = () => (
  <PageBar>
    <HomeLogo />
  </PageBar>
);
