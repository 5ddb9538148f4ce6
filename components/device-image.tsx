import { Image, type ImageContentFit } from "expo-image";
import type { ImageResizeMode } from "react-native";
import type { RemoteImageProps } from "vornix/widgets/media/remote-image-view";

const fits: Partial<Record<ImageResizeMode, ImageContentFit>> = {
  center: "none",
  contain: "contain",
  cover: "cover",
  stretch: "fill",
};

/** The phone app's view for remote images. */
export function DeviceImage({ source, resizeMode = "cover", ...image }: RemoteImageProps) {
  const { priority, ...address } = source;
  return (
    <Image
      {...image}
      cachePolicy="memory-disk"
      contentFit={fits[resizeMode]}
      priority={priority}
      recyclingKey={source.uri}
      source={address}
    />
  );
}
