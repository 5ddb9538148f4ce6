import type { Ref } from "react";
import type { ImageProps as NativeImageProps, Image as NativeView } from "react-native";
import { defineElement } from "../style/element-kind";
import { useElement } from "../style/kit-context";
import type { KitProps, OwnVariant, VariantName } from "../style/style-types";
import { labelledPicture } from "./labelled-picture";
import { NativeImage } from "./native-image";

const kind = defineElement("Image", "image", {}, [
  "blurRadius",
  "capInsets",
  "defaultSource",
  "fadeDuration",
  "loadingIndicatorSource",
  "progressiveRenderingEnabled",
  "resizeMethod",
  "resizeMode",
  "source",
  "src",
]);

export interface ImageProps extends KitProps, Omit<NativeImageProps, keyof KitProps> {
  ref?: Ref<NativeView>;
  /** The text for screen readers. Without `alt` or `accessibilityLabel`, they skip the image. */
  alt?: string;
}

export function Image<Name extends VariantName>(props: ImageProps & OwnVariant<"Image", Name>) {
  const { native, style } = useElement(kind, props);
  const label = props.alt ?? props.accessibilityLabel;
  const reading = label
    ? { accessibilityLabel: label, ...labelledPicture }
    : { accessible: false, "aria-hidden": true };
  return <NativeImage {...reading} {...(native as unknown as NativeImageProps)} style={style} />;
}
