import { StyleSheet } from "react-native";
import { Box, type BoxProps } from "vornix/ui/elements/box";
import { DishPicture } from "../../../browse/cards/dish-picture";

interface OptionPictureProps extends BoxProps {
  imageUrl?: string;
  /** Greys out the picture, for options that can't be ordered. */
  isPale: boolean;
}

const grey = { style: { filter: "grayscale(1)" } };

/** The picture of an option. It fills its box. */
export const OptionPicture = ({ imageUrl, isPale, ...box }: OptionPictureProps) => (
  <Box _web={isPale ? grey : undefined} overflow="hidden" {...box}>
    <DishPicture imageURL={imageUrl} />
    {isPale && (
      <Box _web={{ display: "none" }} bg="white" opacity={0.7} style={StyleSheet.absoluteFill} />
    )}
  </Box>
);
