import type { CSSProperties, ReactEventHandler } from "react";
import {
  Image,
  type ImageProps,
  type ImageSourcePropType,
  type ImageURISource,
  StyleSheet,
  View,
  type ViewProps,
} from "react-native";

/** The `object-fit` of an `<img>` by resize mode. */
const fits: Partial<Record<string, CSSProperties["objectFit"]>> = {
  contain: "contain",
  cover: "cover",
  stretch: "fill",
};

/** Turns a bare URL into a source record. */
const read = (source: ImageSourcePropType | undefined): Partial<ImageURISource> =>
  typeof source === "string" ? { uri: source } : ((source ?? {}) as ImageURISource);

/**
 * Renders an `<img>` if possible, because React Native's own image slows down long lists in
 * browsers.
 */
export function NativeImage(props: ImageProps) {
  const { source, resizeMode = "cover", style, alt = "", onLoad, onError, ...area } = props;
  const { uri, width, height } = read(source);
  const objectFit = fits[resizeMode];
  const { tintColor, ...look } = StyleSheet.flatten(style) ?? {};
  if (!uri || tintColor) return <Image {...props} />;
  if (resizeMode === "repeat") {
    const tiles: object = { backgroundImage: `url(${JSON.stringify(uri)})` };
    return (
      <View {...(area as ViewProps)} style={[styles.area, look as ViewProps["style"], tiles]} />
    );
  }
  if (!objectFit) return <Image {...props} />;
  return (
    <View
      {...(area as ViewProps)}
      style={[styles.area, { height, width }, look as ViewProps["style"]]}
    >
      <img
        alt={alt}
        decoding="async"
        draggable={false}
        onError={onError as ReactEventHandler | undefined}
        onLoad={onLoad as ReactEventHandler | undefined}
        src={uri}
        style={{ height: "100%", inset: 0, objectFit, position: "absolute", width: "100%" }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flexBasis: "auto", overflow: "hidden", zIndex: 0 },
});
