import { HomeLogo } from "./home-link";
import { PageBar } from "./page-bar";

/** The header of the pages on which guests check in before they arrive. */
export const WaitlistVisibilityHeader = () => (
  <PageBar borderBottomWidth={1} borderColor="#D6D6D6">
    <HomeLogo />
  </PageBar>
);
