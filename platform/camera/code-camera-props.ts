/** Props of a camera view that scans QR codes and fills its container. */
export interface CodeCameraProps {
  /** Aspect ratio, long side to short side, such as "16:9". iPhones ignore it. */
  ratio: string;
  /** Called with the aspect ratios that the camera supports, in its own order. */
  onReady: (ratios: string[]) => void;
  /** May be called many times a second. */
  onScan: (text: string) => void;
}
