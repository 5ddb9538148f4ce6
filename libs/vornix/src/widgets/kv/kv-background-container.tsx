/*
 * Places children on a color, on a picture or on both. The alignment props become box props, and
 * the children go inside `KVBgImage` if there is a picture, or straight into the box if not.
 */
import { Box, type BoxProps } from "vornix/ui/elements/box";
import type { Color } from "vornix/ui/style/style-types";
import { type Alignment, alignmentOf } from "./alignment";
import { KVBgImage, type KVBgImageProps } from "./kv-bg-image";

/** A picture, given by its two file names or by its address. */
interface BackgroundImage {
  mobile?: string | null;
  desktop?: string | null;
  URI?: string | null;
  alt?: string;
}

/**
 * `color` means the fill here and is passed on as `bg`, so the box's own `color` is left out.
 */
interface KVBackgroundContainerProps extends Omit<BoxProps, "color">, Alignment {
  color?: Color;
  bgImage?: BackgroundImage;
  bgSize?: KVBgImageProps["bgSize"];
}

export function KVBackgroundContainer(props: KVBackgroundContainerProps) {
  const { color, bgImage = {}, bgSize, halign, valign, children, ...box } = props;
  // A picture needs `URI` or both file names; with `mobile` alone, just the children are drawn.
  const { mobile, desktop, URI, alt } = bgImage;
  return (
    <Box bg={color} {...alignmentOf({ halign, valign }, false)} {...box}>
      {URI || (mobile && desktop) ? (
        <KVBgImage URI={URI} alt={alt} bgSize={bgSize} desktopFile={desktop} mobileFile={mobile}>
          {children}
        </KVBgImage>
      ) : (
        children
      )}
    </Box>
  );
}
