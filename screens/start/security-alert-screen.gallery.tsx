import { Stage } from "../../gallery/stage";
import { SecurityAlertScreen } from "./security-alert-screen";

export const SecurityAlert = () => (
  <Stage isScreen>
    <SecurityAlertScreen />
  </Stage>
);
