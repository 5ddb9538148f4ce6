/*
 * Renders two siblings without a wrapper: a layer with the children, raised by its `zIndex`, and
 * an absolutely positioned picture. Both become children of the caller's element, whose size the
 * picture takes.
 */
import { Box, type BoxProps } from "vornix/ui/elements/box";
import { KVImage, type KVImageProps } from "./kv-image";

export interface KVBgImageProps
  extends Omit<
    KVImageProps,
    "fileName" | "fileNameMobile" | "fileNameDesktop" | "resizeMode" | "children"
  > {
  mobileFile?: string | null;
  desktopFile?: string | null;
  /**
   * Becomes the picture's `resizeMode`.
   */
  bgSize?: KVImageProps["resizeMode"];
  /** Styles the layer that contains the children. */
  containerStyle?: BoxProps;
  /**
   * Wins over the defaults but loses to the props given directly: with `height` set in both
   * places, the direct one replaces this one, which replaces "100%".
   */
  imageStyle?: KVImageProps;
  children?: BoxProps["children"];
}

/** A background picture that fills the parent, with the children in front of it. */
export function KVBgImage(props: KVBgImageProps) {
  const { mobileFile, desktopFile, bgSize = "cover", ...others } = props;
  const { containerStyle, imageStyle, children, ...image } = others;
  return (
    <>
      <Box zIndex={1} {...containerStyle}>
        {children}
      </Box>
      <KVImage
        fileNameDesktop={desktopFile}
        fileNameMobile={mobileFile}
        height="100%"
        left={0}
        position="absolute"
        resizeMode={bgSize}
        top={0}
        width="100%"
        {...imageStyle}
        {...image}
      />
    </>
  );
}
