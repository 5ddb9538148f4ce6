import { Image } from "vornix/ui/elements/image";
import { BrandImage, type BrandImageProps } from "../brand/brand-image";
import { useIsNarrow } from "../hooks/use-is-narrow";

export interface KVImageProps extends Omit<BrandImageProps, "fileName" | "borderRadius"> {
  /** The name of a brand picture, which overrides the next two names. */
  fileName?: string | null;
  /** Preferred in narrow windows. */
  fileNameMobile?: string | null;
  fileNameDesktop?: string | null;
  /** The address of a picture, which overrides the names. */
  URI?: string | null;
  borderRadius?: number;
}

export function KVImage(props: KVImageProps) {
  const { fileName, fileNameMobile, fileNameDesktop, URI, ...image } = props;
  const names = [fileNameMobile, fileNameDesktop];
  if (!useIsNarrow()) names.reverse();
  const name = [fileName, ...names].find(Boolean) ?? "";
  if (!URI) return <BrandImage fileName={name} {...image} />;

  const { alt = name, borderRadius = 0, ...own } = image;
  return (
    <Image
      alt={alt}
      radiusValue={borderRadius}
      source={{ uri: URI }}
      variant="borderRadiusValue"
      {...own}
    />
  );
}
