import { observer } from "mobx-react-lite";
import { Image, type ImageProps } from "vornix/ui/elements/image";
import { useBrandPicture } from "./use-brand-picture";

export interface BrandImageProps extends Omit<ImageProps, "source" | "borderRadius"> {
  /** A density suffix such as "@2x" is ignored. */
  fileName: string;
  borderRadius?: number | string;
}

/** Renders the brand's picture with this file name, or nothing if the brand has none. */
export const BrandImage = observer(function BrandImage(props: BrandImageProps) {
  const { fileName, alt = fileName, borderRadius, ...image } = props;
  const picture = useBrandPicture(fileName.split("@")[0]);
  if (!picture) return null;
  return (
    <Image
      alt={alt}
      radiusValue={borderRadius || 0}
      source={picture}
      variant="borderRadiusValue"
      {...image}
    />
  );
});
