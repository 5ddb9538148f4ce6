import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import type { BoxProps } from "vornix/ui/elements/create-box";
import { Pressable } from "vornix/ui/elements/pressable";
import type { VariantName } from "vornix/ui/style/style-types";
import { BrandBgImage } from "vornix/widgets/brand/brand-bg-image";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

interface PictureBannerProps {
  fileName: string;
  text: ReactNode;
  label: ReactNode;
  /** The component of the button. Pass `Button` if the theme defines the variant for buttons. */
  control?: typeof Pressable;
  /** The button's variant in the theme. */
  variant: VariantName;
  fill?: BoxProps["bg"];
  width?: BoxProps["width"];
  onPress: () => void;
  trackedAs: string;
}

/** A text and a button on a darkened picture. */
export const PictureBanner = ({ control: Control = Pressable, ...props }: PictureBannerProps) => (
  <Box bg="black" overflow="hidden" radiusValue={8} variant="borderRadiusValue">
    <BrandBgImage fileName={props.fileName} style={StyleSheet.absoluteFill} />
    <Center bg="jwcOrderAheadImgOverlayShade" minHeight="170px" p={5} space={4}>
      {props.text}
      <TrackComp dataLinkInfo={props.trackedAs}>
        <Control
          _pressed={{ opacity: 0.8 }}
          bg={props.fill}
          minHeight="44px"
          onPress={() => props.onPress()}
          role="button"
          variant={props.variant}
          width={props.width}
        >
          {props.label}
        </Control>
      </TrackComp>
    </Center>
  </Box>
);
