import { CachedImage, type CachedImageProps } from "./cached-image";

export interface PlatformImageProps extends CachedImageProps {
  imageUri?: string;
  headers?: Record<string, string>;
}

const noHeaders = {};

/**
 * A remote picture with high priority. A `source` prop replaces the address, priority and headers.
 */
export const PlatformImage = ({ imageUri, headers = noHeaders, ...image }: PlatformImageProps) => (
  <CachedImage source={{ uri: imageUri, priority: "high", headers }} {...image} />
);
