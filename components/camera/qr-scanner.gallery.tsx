import { Stage } from "../../gallery/stage";
import { CameraAccessDenied } from "./camera-access-denied";
import { QRScanner } from "./qr-scanner";

const navigation = { goBack: () => {} };

export const Scanner = () => (
  <Stage isScreen>
    <QRScanner navigation={navigation} route={{}} />
  </Stage>
);

export const Denied = () => (
  <Stage isScreen>
    <CameraAccessDenied navigation={navigation} />
  </Stage>
);
