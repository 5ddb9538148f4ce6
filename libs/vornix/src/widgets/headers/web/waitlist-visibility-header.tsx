import { HomeLogo } from "./home-link";
import { PageBar } from "./page-bar";

export const WaitlistVisibilityHeader = () => (
  <PageBar borderBottomWidth={1} borderColor="#D6D6D6">
    <HomeLogo />
  </PageBar>
);
