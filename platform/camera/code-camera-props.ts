/** Props of the camera view that scans QR codes. */
export interface CodeCameraProps {
  /** Aspect ratio, long side to short side, such as "16:9". iPhones ignore it. */
  ratio: string;
  /** Called once the camera is ready, with the aspect ratios that `ratio` can have. */
  onReady: (ratios: string[]) => void;
  /** May be called many times a second. */
  onScan: (text: string) => void;
}
