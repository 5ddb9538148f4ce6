import { HomeLogo } from "./home-link";
import { PageBar } from "./page-bar";

/** Above the pages on which guests check in from afar. */
export const WaitlistVisibilityHeader = () => (
  <PageBar borderBottomWidth={1} borderColor="#D6D6D6">
    <HomeLogo />
  </PageBar>
);
