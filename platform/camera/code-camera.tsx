import { type CameraRatio, CameraView } from "expo-camera";
import { StyleSheet } from "react-native";
import type { CodeCameraProps } from "./code-camera-props";

const ratios: CameraRatio[] = ["4:3", "16:9", "1:1"];

export const CodeCamera = ({ ratio, onReady, onScan }: CodeCameraProps) => (
  <CameraView
    barcodeScannerSettings={{ barcodeTypes: ["qr"] }}
    facing="back"
    onBarcodeScanned={({ data }) => onScan(data)}
    onCameraReady={() => onReady(ratios)}
    ratio={ratio as CameraRatio}
    style={StyleSheet.absoluteFill}
  />
);
