import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Box, type BoxProps } from "vornix/ui/elements/box";
import { BrandBgImage } from "vornix/widgets/brand/brand-bg-image";

interface OnPictureProps extends BoxProps {
  fileName: string;
  children: ReactNode;
}

/** A section of the page, with a background picture if the brand has one. */
export const OnPicture = ({ fileName, children, ...box }: OnPictureProps) => (
  <Box {...box}>
    <BrandBgImage fileName={fileName} style={StyleSheet.absoluteFill} />
    {children}
  </Box>
);
