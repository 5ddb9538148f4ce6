import { useEffect, useState } from "react";
import { Image as NativeImage } from "react-native";
import { Image } from "vornix/ui/elements/image";
import type { Element } from "./html-flow";

/** As tall as the text around it. */
const inText = 16;

interface HtmlImageProps {
  element: Element;
  widest: number;
  /** It has a line to itself. */
  isAlone: boolean;
}

/** A picture of a formatted text, never wider than the text. */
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
  const wanted = Number(width) || (isAlone ? widest : inText * ratio);
  const drawn = Math.min(wanted, widest);
  return <Image alt={alt} source={{ uri: src }} style={{ height: drawn / ratio, width: drawn }} />;
}
