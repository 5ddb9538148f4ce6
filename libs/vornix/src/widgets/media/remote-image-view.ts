import { type ComponentType, createContext, createElement } from "react";
import type { ImageResizeMode, ImageStyle, StyleProp } from "react-native";
import { NativeImage } from "vornix/ui/elements/native-image";

export interface ImageSource {
  uri?: string;
  headers?: Record<string, string>;
  /** Pictures of high priority load before the others of the same screen. */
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

/** The default, for browsers: they cache pictures themselves. */
const PlainImage = ({ source: { uri, headers }, ...image }: RemoteImageProps) =>
  createElement(NativeImage, { ...image, source: { uri, headers } });

/**
 * Renders remote pictures and caches them on the device. The phone app provides its own component.
 */
export const RemoteImageViewContext = createContext<ComponentType<RemoteImageProps>>(PlainImage);
