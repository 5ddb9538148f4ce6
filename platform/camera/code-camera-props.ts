/** A camera's live picture that reads QR codes, as large as what stands around it. */
export interface CodeCameraProps {
  /** Of the picture's long side to its short one, such as "16:9". An iPhone chooses itself. */
  ratio: string;
  /** Tells the ratios that the camera offers, in its own order. */
  onReady: (ratios: string[]) => void;
  /** May be called many times a second. */
  onScan: (text: string) => void;
}
