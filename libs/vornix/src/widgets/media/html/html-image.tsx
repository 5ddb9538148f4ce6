import { useEffect, useState } from "react";
import { Image as NativeImage } from "react-native";
import { Image } from "vornix/ui/elements/image";
import type { Element } from "./html-flow";

/** The default height of a picture within a line of text, in points. */
const inlineHeight = 16;

interface HtmlImageProps {
  element: Element;
  widest: number;
  /** True if the picture has no siblings in its line. */
  isAlone: boolean;
}

export function HtmlImage({ element, widest, isAlone }: HtmlImageProps) {
  const { src = "", alt = "", width, height } = element.attribs;
  const [ratio, setRatio] = useState(Number(width) / Number(height) || undefined);
  useEffect(() => {
    if (!ratio && src)
      NativeImage.getSize(
        src,
        (w, h) => setRatio(w / h || 1),
        () => {},
      );
  }, [ratio, src]);
  if (!ratio || !src) return null;
  const wanted = Number(width) || (isAlone ? widest : inlineHeight * ratio);
  const drawn = Math.min(wanted, widest);
  return <Image alt={alt} source={{ uri: src }} style={{ height: drawn / ratio, width: drawn }} />;
}
