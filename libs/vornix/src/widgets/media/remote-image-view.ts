import { type ComponentType, createContext, createElement } from "react";
import type { ImageResizeMode, ImageStyle, StyleProp } from "react-native";
import { NativeImage } from "vornix/ui/elements/native-image";

export interface ImageSource {
  uri?: string;
  headers?: Record<string, string>;
  priority?: "normal" | "high";
}

export interface RemoteImageProps {
  source: ImageSource;
  style?: StyleProp<ImageStyle>;
  resizeMode?: ImageResizeMode;
  alt?: string;
  accessibilityLabel?: string;
  testID?: string;
  onLoad?: () => void;
  onError?: () => void;
}

/** The default, which leaves caching to the browser. */
const PlainImage = ({ source: { uri, headers }, ...image }: RemoteImageProps) =>
  createElement(NativeImage, { ...image, source: { uri, headers } });

/** The component that renders remote pictures. The phone app provides its own. */
export const RemoteImageViewContext = createContext<ComponentType<RemoteImageProps>>(PlainImage);
