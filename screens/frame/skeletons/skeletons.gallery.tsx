import { FrameStage } from "../testing/frame-stage";
import { HomeScreenSkeleton } from "./home-screen-skeleton";
import { MoreStackSkeleton } from "./more-stack-skeleton";

export const Home = () => (
  <FrameStage>
    <HomeScreenSkeleton />
  </FrameStage>
);

export const More = () => (
  <FrameStage>
    <MoreStackSkeleton />
  </FrameStage>
);
