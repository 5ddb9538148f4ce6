import { CachedImage, type CachedImageProps } from "./cached-image";

export interface PlatformImageProps extends CachedImageProps {
  imageUri?: string;
  headers?: Record<string, string>;
}

const noHeaders = {};

/**
 * A remote picture that loads before others. A `source` prop replaces its address, priority and
 * headers.
 */
export const PlatformImage = ({ imageUri, headers = noHeaders, ...image }: PlatformImageProps) => (
  <CachedImage source={{ uri: imageUri, priority: "high", headers }} {...image} />
);
