import { CachedImage, type CachedImageProps } from "./cached-image";

export interface PlatformImageProps extends CachedImageProps {
  imageUri?: string;
  headers?: Record<string, string>;
}

const noHeaders = {};

/** A remote picture by its address, loaded before others. A `source` replaces the address whole. */
export const PlatformImage = ({ imageUri, headers = noHeaders, ...image }: PlatformImageProps) => (
  <CachedImage source={{ uri: imageUri, priority: "high", headers }} {...image} />
);
