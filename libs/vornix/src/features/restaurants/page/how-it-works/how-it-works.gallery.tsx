import { Stage } from "../../../../../../../gallery/stage";
import { HowItWorksModal } from "./how-it-works-modal";

export const HowItWorks = () => (
  <Stage isScreen>
    <HowItWorksModal isOpen onClose={() => {}} orderAheadEntry />
  </Stage>
);
