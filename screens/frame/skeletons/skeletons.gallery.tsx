import { FrameStage } from "../testing/frame-stage";
import { HomeScreenSkeleton } from "./home-screen-skeleton";
import { MenuStackSkeleton } from "./menu-stack-skeleton";
import { MoreStackSkeleton } from "./more-stack-skeleton";

export const Home = () => (
  <FrameStage>
    <HomeScreenSkeleton />
  </FrameStage>
);

export const Menu = () => (
  <FrameStage>
    <MenuStackSkeleton />
  </FrameStage>
);

export const More = () => (
  <FrameStage>
    <MoreStackSkeleton />
  </FrameStage>
);
