/*
 * Renders a remote picture through the component that `RemoteImageViewContext` provides. A plain
 * picture is rendered directly; one with a veil or children gets a surrounding view.
 */
import { type ReactNode, use } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import {
  type ImageSource,
  type RemoteImageProps,
  RemoteImageViewContext,
} from "./remote-image-view";

export interface CachedImageProps extends Omit<RemoteImageProps, "source"> {
  source?: ImageSource;
  /** Fades the picture. */
  showGrayscale?: boolean;
  /** Rendered over the picture. */
  children?: ReactNode;
}

/** A remote picture that the device or browser caches. */
export function CachedImage({ source, showGrayscale, children, ...image }: CachedImageProps) {
  const RemoteImage = use(RemoteImageViewContext);
  // The default comes first, so a `priority` in `source` replaces it. Without a source, only the
  // priority is passed on.
  const loaded: ImageSource = { priority: "normal", ...source };
  if (!showGrayscale && !children) return <RemoteImage {...image} source={loaded} />;
  // The caller's style moves to the outer view, and the picture fills that. The veil comes last,
  // so it also fades the children, but lets touches through to them.
  return (
    <View style={[image.style as ViewStyle, styles.area]}>
      <RemoteImage {...image} source={loaded} style={StyleSheet.absoluteFill} />
      {children}
      {showGrayscale && (
        <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.veil]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { overflow: "hidden" },
  veil: { backgroundColor: "#FFFFFF", opacity: 0.7 },
});
