import { useState } from "react";
import { StyleSheet } from "react-native";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { PlatformImage } from "vornix/widgets/media/platform-image";

interface DishPictureProps {
  /** The picture's URL. Without one, or if it fails to load, the brand's picture is shown. */
  imageURL?: string;
  /** A picture to show until `imageURL` has loaded. */
  previewURL?: string;
  alt?: string;
}

/** Fills its container. */
export function DishPicture({ imageURL, previewURL, alt = "" }: DishPictureProps) {
  const [missing, setMissing] = useState<string>();
  if (!imageURL || missing === imageURL) {
    return (
      <BrandImage
        alt=""
        fileName="menu-item-details-top-image"
        height="100%"
        resizeMode="cover"
        width="100%"
      />
    );
  }
  const picture = { resizeMode: "cover", style: StyleSheet.absoluteFill } as const;
  return (
    <>
      {previewURL && previewURL !== imageURL && (
        <PlatformImage {...picture} alt="" imageUri={previewURL} />
      )}
      <PlatformImage
        {...picture}
        alt={alt}
        imageUri={imageURL}
        onError={() => setMissing(imageURL)}
      />
    </>
  );
}
