import { useState } from "react";
import { StyleSheet } from "react-native";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { PlatformImage } from "vornix/widgets/media/platform-image";

interface DishPictureProps {
  /** Without one, and when it doesn't load, the brand's own picture stands there. */
  imageURL?: string;
  alt?: string;
  resizeMode?: "cover" | "contain";
}

/** The picture of a dish, filling the area around it. */
export function DishPicture({ imageURL, alt = "", resizeMode = "cover" }: DishPictureProps) {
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
  return (
    <PlatformImage
      alt={alt}
      imageUri={imageURL}
      onError={() => setMissing(imageURL)}
      resizeMode={resizeMode}
      style={StyleSheet.absoluteFill}
    />
  );
}
