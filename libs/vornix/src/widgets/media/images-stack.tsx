import { Box } from "vornix/ui/elements/box";
import { Image } from "vornix/ui/elements/image";
import type { KitProps } from "vornix/ui/style/style-types";
import { BrandImage } from "../brand/brand-image";

interface ImagesStackProps {
  /** Addresses if `isURL` is set, else names of the brand's pictures. */
  imagesArray: readonly string[];
  imageStackCount?: number;
  isURL?: boolean;
  height?: KitProps["height"];
  width?: KitProps["width"];
  imageBorderRadius?: number;
}

/** A stack of pictures with the first on top. */
export function ImagesStack(props: ImagesStackProps) {
  const { imagesArray, imageStackCount = 3, isURL, height, width, imageBorderRadius } = props;
  const shown = imagesArray.slice(0, imageStackCount).map((image, index) => {
    const place = {
      alt: "",
      height: `${100 - 20 * index}%`,
      key: `${image}.${index}`,
      left: 2 * index,
      position: "absolute",
      top: `${10 * index}%`,
      width: "100%",
    };
    return { image, place };
  });
  return (
    // Each picture sticks out by eight points from behind the previous one.
    <Box height={height} mr={`${8 * Math.max(shown.length - 1, 0)}px`} width={width}>
      {shown
        .reverse()
        .map(({ image, place: { key, ...place } }) =>
          isURL ? (
            <Image
              key={key}
              {...place}
              borderColor="imageStackBorderColor"
              borderWidth={2}
              radiusValue={imageBorderRadius}
              source={{ uri: image }}
              variant="borderRadiusValue"
            />
          ) : (
            <BrandImage key={key} {...place} borderRadius={imageBorderRadius} fileName={image} />
          ),
        )}
    </Box>
  );
}
