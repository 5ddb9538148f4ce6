import { FrameStage } from "../testing/frame-stage";
import { Onboarding } from "./onboarding";

export const Slides = () => (
  <FrameStage>
    <Onboarding buttonFunction={() => {}} />
  </FrameStage>
);
