export { Image as NativeImage } from "react-native";
